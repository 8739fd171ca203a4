import { createContext, type ReactNode } from 'react';
import { useQuery } from '@/core/routing/hooks';

/** The pure page stands alone, and leads to pages of its own kind. */
export const LoginContext = createContext({ isPurePage: false });

export function LoginContextWrapper({ children }: { children: ReactNode }) {
  const isPurePage = Boolean(useQuery().get('pure-login'));
  return <LoginContext value={{ isPurePage }}>{children}</LoginContext>;
}
