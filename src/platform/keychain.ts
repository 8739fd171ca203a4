import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';

interface KeychainOptions {
  /** Text of the biometric prompt that has to be confirmed to read the entry. */
  prompt?: string;
}

/** Entries with a prompt need an encryption key of their own. */
const GUARDED = { keychainService: 'guarded' };

export const keychain = {
  /** Throws if the player cancels the prompt. */
  get: async (name: string, { prompt }: KeychainOptions = {}) => {
    const entry = await getItemAsync(name, getProtectionOptions(prompt)).catch((error) => {
      // Android deletes the key of entries with a prompt when a fingerprint is added. They then count as missing.
      if (error.code !== 'ERR_DECRYPT') throw error;
    });
    return entry ?? undefined;
  },

  set: (name: string, value: string, { prompt }: KeychainOptions = {}) =>
    setItemAsync(name, value, getProtectionOptions(prompt)),

  remove: async (name: string) => {
    await deleteItemAsync(name);
    await deleteItemAsync(name, GUARDED);
  },
};

function getProtectionOptions(prompt?: string) {
  return prompt ? { ...GUARDED, requireAuthentication: true, authenticationPrompt: prompt } : {};
}
