import { createSign, generateKeyPair } from 'react-native-quick-crypto';

/** PEM encoded. */
export interface KeyPair {
  publicKey: string;
  privateKey: string;
}

/** Creates an RSA key pair of 2048 bits. */
export function createKeyPair() {
  const options = {
    modulusLength: 2048,
    publicKeyEncoding: { type: 'spki', format: 'pem' },
    privateKeyEncoding: { type: 'pkcs1', format: 'pem' },
  } as const;

  return new Promise<KeyPair>((resolve, reject) =>
    generateKeyPair('rsa', options, (error, publicKey, privateKey) => {
      if (error) reject(error);
      else resolve({ publicKey, privateKey } as KeyPair);
    }),
  );
}

/** Signs a text with SHA512withRSA. Returns Base64. */
export function sign(privateKey: string, text: string) {
  return createSign('SHA512').update(text).sign(privateKey).toString('base64');
}
