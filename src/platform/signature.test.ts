import { md, pki, random, util } from 'node-forge';
import { isSigned } from './signature';

it.each([384, 1024, 2048])('accepts only the owner’s signature, with a key of %i bits', (bits) => {
  // With its own random numbers the library generates the keys in JavaScript: the system's generator rejects short ones.
  const keys = pki.rsa.generateKeyPair({ bits, prng: random });
  const certificate = makeCertificate(keys);
  const signature = util.encode64(keys.privateKey.sign(md.sha1.create().update('1718000000000')));

  expect(isSigned({ certificate, text: '1718000000000', signature })).toBe(true);
  expect(isSigned({ certificate, text: '1718000000001', signature })).toBe(false);
  expect(isSigned({ certificate, text: '1718000000000', signature: util.encode64('1718000000000') })).toBe(false);
  expect(() => isSigned({ certificate: 'none', text: '1718000000000', signature })).toThrow();
});

/** PEM on a single line, as in the settings. */
function makeCertificate({ publicKey, privateKey }: pki.rsa.KeyPair) {
  const certificate = pki.createCertificate();
  certificate.publicKey = publicKey;
  certificate.sign(privateKey);
  return pki.certificateToPem(certificate).replace(/\r\n/g, '    ');
}
