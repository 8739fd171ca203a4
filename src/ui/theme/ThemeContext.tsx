import { createContext, type ReactNode } from 'react';
import { usePageStyles } from './pageStyles';
import type { Theme } from './types';

/** The default value is never used: the app always has a provider. */
export const ThemeContext = createContext({} as Theme);

export function ThemeProvider({ value, children }: { value: Theme; children?: ReactNode }) {
  usePageStyles(value);
  return <ThemeContext value={value}>{children}</ThemeContext>;
}

export const ThemeConsumer = ThemeContext.Consumer;
