import type { Feature } from '../feature';
import { mirrorKeys } from '../keys';

/** The check by which the app chooses its server, and the service that hears which mirrors a phone can reach. */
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
