interface KeychainOptions {
  prompt?: string;
}

/** A browser has no keychain: nothing is found in it, and nothing can be put there. */
export const keychain = {
  get: async (_name: string, _options?: KeychainOptions): Promise<string | undefined> => undefined,

  set: async (_name: string, _value: string, _options?: KeychainOptions) => {
    throw new Error('No keychain');
  },

  remove: async (_name: string) => {},
};
