interface KeychainOptions {
  prompt?: string;
}

/** Browsers have no keychain: reading finds nothing and writing throws. */
export const keychain = {
  get: async (_name: string, _options?: KeychainOptions): Promise<string | undefined> => undefined,

  set: async (_name: string, _value: string, _options?: KeychainOptions) => {
    throw new Error('No keychain');
  },

  remove: async (_name: string) => {},
};
