import { existsSync } from 'node:fs';
import { join } from 'node:path';
import files from '@fastify/static';
import type { Feature } from '../feature';

const folder = join(__dirname, '..', 'art', 'pictures');
const day = 'public, max-age=86400';

/** Everything below the media address: vector drawings, and pictures in the sizes and formats that the app asks for. */
export const pictures: Feature = async ({ http }) => {
  await http.register(files, { root: folder, serve: false, cacheControl: false });

  http.get<{ Params: { name: string } }>('/svg/:name.svg', async (request, reply) => {
    // The icon sets are large, and most tests never look at a picture.
    const { drawingOf } = await import('../pictures/drawings');
    const drawing = drawingOf(request.params.name);
    if (!drawing) return reply.callNotFound();
    return reply.type('image/svg+xml').header('Cache-Control', day).send(drawing);
  });

  // The platform scales pictures; here one file serves every size, and the app crops it.
  http.get<{ Params: { '*': string } }>('/media/:service(n_thumbs|m_thumbs)/*', (request, reply) => {
    const file = request.params['*'].split('/').at(-1) ?? '';
    if (!existsSync(join(folder, file))) return reply.callNotFound();
    return reply.header('Cache-Control', day).sendFile(file);
  });
};
