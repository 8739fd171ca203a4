import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import files from '@fastify/static';
import type { Feature } from '../feature';

const art = join(__dirname, '..', 'art');
const day = 'public, max-age=86400';

/**
 * Everything below the media address: vector drawings, and films, and pictures in the sizes and formats that the
 * app asks for.
 */
export const pictures: Feature = async ({ http }) => {
  http.get<{ Params: { name: string } }>('/svg/:name.svg', async (request, reply) => {
    // The icon sets are large, and most tests never look at a picture.
    const { drawingOf } = await import('../pictures/drawings');
    const drawing = drawingOf(request.params.name);
    if (!drawing) return reply.callNotFound();
    return reply.type('image/svg+xml').header('Cache-Control', day).send(drawing);
  });

  // The platform scales pictures; here one file serves every size, and the app crops it.
  http.get<{ Params: { '*': string } }>('/media/:service(n_thumbs|m_thumbs)/*', async (request, reply) => {
    const [name] = /[\w-]+(?=\.webp$)/.exec(request.params['*']) ?? [];
    const read = (file: string) => readFile(join(art, 'pictures', `${file}.webp`)).catch(() => undefined);
    // The wide pictures of slides would lose too much in a place that is hardly wider than high.
    const [, width, height] = /(\d+)x(\d+)/.exec(request.params['*']) ?? [];
    const square = name && Number(width) < 1.5 * Number(height) && (await read(`${name}-square`));
    const picture = square || (name && (await read(name)));
    if (!picture) return reply.callNotFound();
    return reply.type('image/webp').header('Cache-Control', day).send(picture);
  });

  await http.register(async (own) => {
    await own.register(files, { root: join(art, 'videos'), prefix: '/media/videos/', maxAge: '1d' });
  });
};
