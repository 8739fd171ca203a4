import type { ReactNode } from 'react';

/** The place of a crypto wallet connector's provider. On the phone wallets sign on the server's own pages. */
export function CryptoContext({ children }: { children: ReactNode }) {
  return children;
}
