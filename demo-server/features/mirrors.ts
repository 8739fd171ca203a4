import type { Feature } from '../feature';
import { mirrorKeys } from '../keys';

/** The signature by which the app selects a mirror, and the service that collects which mirrors are reachable. */
export const mirrors: Feature = ({ http, faults, get }) => {
  const keys = mirrorKeys();

  get('/signature', ({ query, mirror, reply }) => {
    const text = faults.mirrors[mirror] === 'wrong' ? 'another time' : (query.x ?? '');
    reply.send({ x: keys.sign(text) });
  });

  get('/api/mirrors/get', ({ reply, address }) => {
    const addresses = ['', '/mirror-2', '/mirror-3', '/mirror-4', '/mirror-5'];
    reply.send({
      data: addresses.map((prefix) => ({ url: `${new URL(address).origin}${prefix}/signature/?x=0`, status: '200' })),
      token: 'mirror-report',
    });
  });
  http.post('/api/mirrors/result', () => ({ status: true }));

  http.get('/ping', (_, reply) => reply.header('Cache-Control', 'no-store').send({ ok: true }));
};
