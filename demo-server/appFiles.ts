import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import files from '@fastify/static';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { mayUseConsole } from './console';
import { forwardTo } from './forward';

/** On a wide screen the phone frame with the console takes over, and opens the same address in its phone. */
const guard = `<script>if(top===self&&innerWidth>=900)location.replace('/console/#'+location.pathname+location.search)</script>`;
/** Stands behind the page's viewport: before it every phone counts as 980 wide. */
const withGuard = (html: string, request: FastifyRequest) =>
  mayUseConsole(request) ? html.replace('</head>', `${guard}</head>`) : html;

const unbuilt = '<!doctype html><head></head><p>The app is not built yet: run <code>npm start</code>.';

/** What the app's page never stands for. */
const noPage = /^\/(jsapi|media|svg|static|console|_expo|assets)\//;

/**
 * The app in the browser: its files, and its page at every address that nothing else answers. `build` is the folder
 * of a finished build, or the address of the bundler that makes one as it goes.
 */
export async function serveApp(http: FastifyInstance, build: string) {
  if (build.startsWith('http')) return forwardTo(http, build, withGuard);

  const page = join(build, 'index.html');
  if (existsSync(page)) {
    await http.register(files, {
      root: build,
      decorateReply: false,
      index: false,
      // A folder has no page of its own. Asked for one, the library would refuse it.
      allowedPath: (path) => !path.endsWith('/'),
      preCompressed: true,
      cacheControl: false,
      // The build names its files by their content.
      setHeaders: (reply) => void reply.setHeader('Cache-Control', 'public, max-age=31536000, immutable'),
    });
  }

  http.setNotFoundHandler(async (request, reply) => {
    const path = request.url.split('?')[0] ?? '/';
    if (request.method !== 'GET' || noPage.test(path)) {
      return reply.code(404).send({ error: `Nothing answers ${request.method} ${path}` });
    }
    const html = existsSync(page) ? readFileSync(page, 'utf8') : unbuilt;
    return reply.type('text/html').header('Cache-Control', 'no-cache').send(withGuard(html, request));
  });
}
