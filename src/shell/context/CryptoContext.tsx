import type { ReactNode } from 'react';

/** Placeholder for the provider of a crypto wallet connector. On phones, wallets sign on the server's pages. */
export function CryptoContext({ children }: { children: ReactNode }) {
  return children;
}
