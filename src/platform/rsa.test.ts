import { webcrypto } from 'node:crypto';
import { md, pki, random, util } from 'node-forge';
import * as phone from './rsa';
import * as browser from './rsa.web';

describe.each([
  ['the phone', phone, undefined],
  ['a browser', browser, webcrypto],
  ['a page without a secure address', browser, {}],
])('on %s', (_, { verifySignature }, crypto) => {
  beforeAll(() => {
    Object.defineProperty(globalThis, 'crypto', { value: crypto, configurable: true });
  });

  it.each([384, 1024])('tells its owner’s signature from others, with a key of %i bits', async (bits) => {
    // With a source of randomness it makes the keys itself: the system's generator refuses short ones.
    const keys = pki.rsa.generateKeyPair({ bits, prng: random });
    const certificate = makeCertificate(keys);
    const signature = util.encode64(keys.privateKey.sign(md.sha1.create().update('1718000000000')));

    expect(await verifySignature({ certificate, text: '1718000000000', signature })).toBe(true);
    expect(await verifySignature({ certificate, text: '1718000000001', signature })).toBe(false);
  });
});

/** On one line, as a setting holds it. */
function makeCertificate({ publicKey, privateKey }: pki.rsa.KeyPair) {
  const certificate = pki.createCertificate();
  certificate.publicKey = publicKey;
  certificate.sign(privateKey);
  return pki.certificateToPem(certificate).replace(/\r\n/g, '    ');
}
