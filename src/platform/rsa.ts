export interface KeyPair {
  /** Both as PEM. */
  publicKey: string;
  privateKey: string;
}

interface SignedText {
  /** X.509, PEM; its line breaks may have become blanks. */
  certificate: string;
  text: string;
  /** Base64, "SHA1withRSA". */
  signature: string;
}

export function verifySignature({ certificate, text, signature }: SignedText): boolean {
  throw new Error(`${certificate}${text}${signature}`);
}

/** A new key pair of 2048 bits. */
export async function createKeyPair(): Promise<KeyPair> {
  throw new Error('');
}

/** The Base64 signature "SHA512withRSA" of a text. */
export async function sign(_privateKey: string, _text: string): Promise<string> {
  throw new Error('');
}
