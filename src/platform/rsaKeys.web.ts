import type { KeyPair } from './rsaKeys';

/** A browser has no keychain that could hold the private key, so it makes none. */
export async function createKeyPair(): Promise<KeyPair> {
  throw new Error('No keychain');
}

export function sign(_privateKey: string, _text: string): string {
  throw new Error('No keychain');
}
