import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import files from '@fastify/static';
import type { Feature } from '../feature';

const art = join(__dirname, '..', 'art');
const day = 'public, max-age=86400';

/**
 * Serves icons (SVG), images and videos.
 */
export const pictures: Feature = async ({ http }) => {
  http.get<{ Params: { name: string } }>('/svg/:name.svg', async (request, reply) => {
    // Loaded on demand: the icon sets are large, and most tests need no icons.
    const { drawingOf } = await import('../pictures/drawings');
    const drawing = drawingOf(request.params.name);
    if (!drawing) return reply.callNotFound();
    return reply.type('image/svg+xml').header('Cache-Control', day).send(drawing);
  });

  // The platform resizes images. Here, all sizes return the same file, which the app crops.
  http.get<{ Params: { '*': string } }>('/media/:service(n_thumbs|m_thumbs)/*', async (request, reply) => {
    const [name] = /[\w-]+(?=\.webp$)/.exec(request.params['*']) ?? [];
    const read = (file: string) => readFile(join(art, 'pictures', `${file}.webp`)).catch(() => undefined);
    // Wide banners have a square version, because cropping would remove too much.
    const [, width, height] = /(\d+)x(\d+)/.exec(request.params['*']) ?? [];
    const square = name && Number(width) < 1.5 * Number(height) && (await read(`${name}-square`));
    const picture = square || (name && (await read(name)));
    if (!picture) return reply.callNotFound();
    return reply.type('image/webp').header('Cache-Control', day).send(picture);
  });

  await http.register(async (scope) => {
    await scope.register(files, { root: join(art, 'videos'), prefix: '/media/videos/', maxAge: '1d' });
  });
};
