import { existsSync } from 'node:fs';
import { join } from 'node:path';
import files from '@fastify/static';
import type { FastifyInstance } from 'fastify';

const page = (head: string, body = '') => `<!doctype html>
<html lang="en">
  <head>
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width, initial-scale=1" />
    <title>Velmora · the kit</title>
    <link rel="icon" href="data:," />
    <style>html, body { height: 100%; margin: 0; background: #1f1b18; color: #e0cebf } #root { display: flex; height: 100% }</style>
    ${head}
  </head>
  <body>${body || '<div id="root"></div>'}</body>
</html>`;

const notBuiltPage = page('<meta http-equiv="refresh" content="1" />', 'The gallery is being built …');

/** The gallery's script on the bundler, relative to its origin. */
const bundlerScript = '/src/gallery/start.bundle?platform=web&dev=true&transform.reactCompiler=true';

/** Serves the gallery of the app's UI components from its build folder, or from the bundler if there is none. */
export async function serveGallery(server: FastifyInstance, gallery: string | undefined) {
  const script = gallery ? 'gallery.js' : bundlerScript;
  if (gallery) await server.register(files, { root: gallery, prefix: '/gallery/', decorateReply: false, index: false });

  server.get('/gallery/', (_, reply) => {
    const isBuilt = !gallery || existsSync(join(gallery, script));
    return reply.type('text/html').send(isBuilt ? page(`<script src="${script}" defer></script>`) : notBuiltPage);
  });
}
