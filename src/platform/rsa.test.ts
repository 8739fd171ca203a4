import { webcrypto } from 'node:crypto';
import { md, pki, random, util } from 'node-forge';
import * as phone from './rsa';
import * as browser from './rsa.web';

describe.each([
  ['the phone', phone, undefined],
  ['a browser', browser, webcrypto],
  ['a page without HTTPS', browser, {}],
])('on %s', (_, { loadVerifier }, crypto) => {
  beforeAll(() => {
    Object.defineProperty(globalThis, 'crypto', { value: crypto, configurable: true });
  });

  it.each([384, 1024])('accepts only the owner’s signature, with a key of %i bits', async (bits) => {
    // With its own random numbers the library generates the keys in JavaScript: the system's generator rejects short
    // ones.
    const keys = pki.rsa.generateKeyPair({ bits, prng: random });
    const certificate = makeCertificate(keys);
    const signature = util.encode64(keys.privateKey.sign(md.sha1.create().update('1718000000000')));
    const verifySignature = await loadVerifier(certificate);

    expect(await verifySignature({ certificate, text: '1718000000000', signature })).toBe(true);
    expect(await verifySignature({ certificate, text: '1718000000001', signature })).toBe(false);
  });
});

/** PEM on a single line, as in the settings. */
function makeCertificate({ publicKey, privateKey }: pki.rsa.KeyPair) {
  const certificate = pki.createCertificate();
  certificate.publicKey = publicKey;
  certificate.sign(privateKey);
  return pki.certificateToPem(certificate).replace(/\r\n/g, '    ');
}
