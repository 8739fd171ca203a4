import { createContext, type ReactNode } from 'react';
import { useQuery } from '@/core/routing/hooks';

/** Whether this is the "pure" login page, which links only to other "pure" pages. */
export const LoginContext = createContext({ isPurePage: false });

export function LoginContextWrapper({ children }: { children: ReactNode }) {
  const isPurePage = Boolean(useQuery().get('pure-login'));
  return <LoginContext value={{ isPurePage }}>{children}</LoginContext>;
}
