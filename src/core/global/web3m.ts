/** The crypto wallets within reach. Only a browser has any; the cashier asks for the platform before it pays so. */
export const web3m = {
  platform: 'native' as 'native' | 'web',
  ethereum: undefined,
  MetaMaskOnboarding: { state: 'NOT_INSTALLED', startOnboarding: () => {}, stopOnboarding: () => {} },
  deepLinking: () => {},
  /** Lets go of the connected wallet. */
  disconnect: async () => {},
};
