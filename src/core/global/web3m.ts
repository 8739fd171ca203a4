/** Crypto wallets. This is the version for phones, which have none; the cashier checks `platform`. */
export const web3m = {
  platform: 'native' as 'native' | 'web',
  ethereum: undefined,
  MetaMaskOnboarding: { state: 'NOT_INSTALLED', startOnboarding: () => {}, stopOnboarding: () => {} },
  deepLinking: () => {},
  /** Disconnects the wallet. */
  disconnect: async () => {},
};
