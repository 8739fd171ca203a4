import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import files from '@fastify/static';
import type { FastifyInstance } from 'fastify';

const build = join(__dirname, '..', 'dist');

/** On a wide screen the phone frame with the console takes over, and opens the same address in its phone. */
const guard = `<script>if(top===self&&innerWidth>=900)location.replace('/console/#'+location.pathname+location.search)</script>`;

/** The browser build of the app: its files, and its page at every other address. */
export async function serveApp(http: FastifyInstance) {
  if (existsSync(build)) {
    await http.register(files, {
      root: build,
      decorateReply: false,
      index: false,
      wildcard: true,
      preCompressed: true,
      cacheControl: false,
      // The build names its files by their content.
      setHeaders: (reply) => void reply.setHeader('Cache-Control', 'public, max-age=31536000, immutable'),
    });
  }

  http.setNotFoundHandler(async (request, reply) => {
    if (/^\/(jsapi|media|static|console)\//.test(request.url) || request.method !== 'GET') {
      return reply.code(404).send({ error: `Nothing answers ${request.method} ${request.url.split('?')[0]}` });
    }
    const page = join(build, 'index.html');
    const html = existsSync(page) ? readFileSync(page, 'utf8') : '<head></head>The app is not built: run `npm start`.';
    return reply
      .type('text/html')
      .header('Cache-Control', 'no-cache')
      .send(html.replace('<head>', `<head>${guard}`));
  });
}
