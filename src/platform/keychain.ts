import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';

interface KeychainOptions {
  /** Text of the biometric prompt that has to be confirmed to read the entry. Without it there is no prompt. */
  prompt?: string;
}

/** Separate keychain service for entries with a prompt. It has its own encryption key. */
const GUARDED = { keychainService: 'guarded' };

/** Secrets in the phone's own keychain. */
export const keychain = {
  /**
   * Throws if the player cancels the prompt. Returns undefined for entries that can't be decrypted any more: Android
   * deletes their key when a fingerprint is added.
   */
  get: async (name: string, { prompt }: KeychainOptions = {}) => {
    const entry = await getItemAsync(name, getProtectionOptions(prompt)).catch((error) => {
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
