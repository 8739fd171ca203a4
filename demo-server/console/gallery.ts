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

const unbuilt = page('<meta http-equiv="refresh" content="1" />', 'The gallery is being built …');

/** The script as the bundler makes it while it is worked on. */
const live = '/src/gallery/start.bundle?platform=web&dev=true&transform.reactCompiler=true';

/** The picture book of the app's elements: a build of its own, from the folder `gallery` or, live, from the bundler. */
export async function serveGallery(own: FastifyInstance, gallery: string | undefined) {
  const script = gallery ? 'gallery.js' : live;
  if (gallery) await own.register(files, { root: gallery, prefix: '/gallery/', decorateReply: false, index: false });

  own.get('/gallery/', (_, reply) => {
    const isThere = !gallery || existsSync(join(gallery, script));
    return reply.type('text/html').send(isThere ? page(`<script src="${script}" defer></script>`) : unbuilt);
  });
}
