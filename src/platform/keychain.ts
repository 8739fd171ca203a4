import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';

interface KeychainOptions {
  /** The entry can only be read after the phone's biometric prompt, which shows this text. */
  prompt?: string;
}

/** Entries behind the prompt stand apart: they are locked with another key. */
const GUARDED = { keychainService: 'guarded' };

/** Secrets in the phone's own keychain. */
export const keychain = {
  /**
   * Fails when the player refuses the prompt. What nobody can read any more is absent: Android drops the key of guarded
   * entries with each new fingerprint.
   */
  get: async (name: string, { prompt }: KeychainOptions = {}) => {
    const entry = await getItemAsync(name, protection(prompt)).catch((error) => {
      if (error.code !== 'ERR_DECRYPT') throw error;
    });
    return entry ?? undefined;
  },

  set: (name: string, value: string, { prompt }: KeychainOptions = {}) => setItemAsync(name, value, protection(prompt)),

  remove: async (name: string) => {
    await deleteItemAsync(name);
    await deleteItemAsync(name, GUARDED);
  },
};

function protection(prompt?: string) {
  return prompt ? { ...GUARDED, requireAuthentication: true, authenticationPrompt: prompt } : {};
}
