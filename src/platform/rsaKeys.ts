import { getRandomBytes } from 'expo-crypto';
import forge from 'node-forge/lib/forge';
import 'node-forge/lib/pem';
import 'node-forge/lib/rsa';
import 'node-forge/lib/sha512';

// One part for all that needs the large library: what two parts share, a browser loads at the start.
export { verifySignature } from './rsaLibrary';

/** Both as PEM. */
export interface KeyPair {
  publicKey: string;
  privateKey: string;
}

/** A new RSA key pair of 2048 bits. The phone's script engine takes a while over it. */
export function createKeyPair() {
  // The engine has no source of randomness that the library knows.
  const prng = { getBytesSync: (count: number) => String.fromCharCode(...getRandomBytes(count)) };

  return new Promise<KeyPair>((resolve, reject) =>
    forge.pki.rsa.generateKeyPair({ bits: 2048, prng }, (error, keys) => {
      if (error) return reject(error);
      resolve({
        publicKey: toPem('PUBLIC KEY', forge.pki.publicKeyToAsn1(keys.publicKey)),
        privateKey: toPem('RSA PRIVATE KEY', forge.pki.privateKeyToAsn1(keys.privateKey)),
      });
    }),
  );
}

/** The signature "SHA512withRSA" of a text, in Base64. */
export function sign(privateKey: string, text: string) {
  const [{ body = '' } = {}] = forge.pem.decode(privateKey);
  const key = forge.pki.privateKeyFromAsn1(forge.asn1.fromDer(body)) as forge.pki.rsa.PrivateKey;
  return forge.util.encode64(key.sign(forge.md.sha512.create().update(text, 'utf8')));
}

function toPem(type: string, content: forge.asn1.Asn1) {
  return forge.pem.encode({ type, body: forge.asn1.toDer(content).getBytes() } as forge.pem.ObjectPEM);
}
