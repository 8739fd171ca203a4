import { createContext, type ReactNode } from 'react';
import { usePageStyles } from './pageStyles';
import type { Theme } from './types';

/** Nothing is drawn outside the provider, so its default is never read for a colour. */
export const ThemeContext = createContext({} as Theme);

export function ThemeProvider({ value, children }: { value: Theme; children?: ReactNode }) {
  usePageStyles(value);
  return <ThemeContext value={value}>{children}</ThemeContext>;
}

export const ThemeConsumer = ThemeContext.Consumer;
