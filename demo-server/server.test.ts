import { md, pki, util } from 'node-forge';
import { mirrorKeys } from './keys';
import { startServer } from './server';

it('signs', async () => {
  const server = await startServer();
  const { x } = (await (await fetch(`${server.address}/signature/?x=123`)).json()) as { x: string };
  const key = pki.certificateFromPem(mirrorKeys().certificate).publicKey as pki.rsa.PublicKey;
  expect(key.verify(md.sha1.create().update('123').digest().bytes(), util.decode64(x))).toBe(true);
  await server.close();
});
