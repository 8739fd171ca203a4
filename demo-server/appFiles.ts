import { randomUUID } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { brotliCompressSync, constants } from 'node:zlib';
import files from '@fastify/static';
import type { FastifyInstance } from 'fastify';

/** On a wide screen the phone frame with the console takes over, and opens the same address in its phone. */
const guard = `<script>if(top===self&&innerWidth>=900)location.replace('/console/#'+location.pathname+location.search)</script>`;

const unbuilt = '<!doctype html><head></head><p>The app is not built yet: run <code>npm start</code>.';

/** The browser build of the app: its files, and its page at every address that nothing else answers. */
export async function serveApp(http: FastifyInstance, build: string) {
  const page = join(build, 'index.html');

  if (existsSync(page)) {
    compress(join(build, '_expo'));
    await http.register(files, {
      root: build,
      decorateReply: false,
      index: false,
      preCompressed: true,
      cacheControl: false,
      // The build names its files by their content.
      setHeaders: (reply) => void reply.setHeader('Cache-Control', 'public, max-age=31536000, immutable'),
    });
  }

  http.setNotFoundHandler(async (request, reply) => {
    const path = request.url.split('?')[0] ?? '/';
    const isPage = request.method === 'GET' && !/^\/(jsapi|media|svg|static|console|_expo|assets)\//.test(path);
    if (!isPage) return reply.code(404).send({ error: `Nothing answers ${request.method} ${path}` });
    const html = existsSync(page) ? readFileSync(page, 'utf8') : unbuilt;
    return reply
      .type('text/html')
      .header('Cache-Control', 'no-cache')
      .send(html.replace('<head>', `<head>${guard}`));
  });
}

const quality = { params: { [constants.BROTLI_PARAM_QUALITY]: 9 } };

/** Puts a compressed copy beside every script that has none. */
function compress(folder: string) {
  for (const entry of readdirSync(folder, { recursive: true, withFileTypes: true })) {
    const file = join(entry.parentPath, entry.name);
    if (!/\.(js|css)$/.test(file) || existsSync(`${file}.br`)) continue;
    const draft = `${file}.${randomUUID()}`;
    writeFileSync(draft, brotliCompressSync(readFileSync(file), quality));
    renameSync(draft, `${file}.br`);
  }
}
