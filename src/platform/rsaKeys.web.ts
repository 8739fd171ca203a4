import type { KeyPair } from './rsaKeys';

/** Always throws: a browser has no keychain for the private key. */
export async function createKeyPair(): Promise<KeyPair> {
  throw new Error('No keychain');
}

export function sign(_privateKey: string, _text: string): string {
  throw new Error('No keychain');
}
