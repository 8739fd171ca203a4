import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';

interface KeychainOptions {
  /** The entry can only be read after the phone's biometric prompt, which shows this text. */
  prompt?: string;
}

/** Secrets in the phone's own keychain. */
export const keychain = {
  get: async (name: string, { prompt }: KeychainOptions = {}) =>
    (await getItemAsync(name, protection(prompt))) ?? undefined,

  set: (name: string, value: string, { prompt }: KeychainOptions = {}) => setItemAsync(name, value, protection(prompt)),

  remove: (name: string) => deleteItemAsync(name),
};

function protection(prompt?: string) {
  return prompt ? { requireAuthentication: true, authenticationPrompt: prompt, keychainService: 'guarded' } : {};
}
