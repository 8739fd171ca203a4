import { useCallback, useContext } from 'react';
import { ThemeContext } from './ThemeContext';
import type { ColorToken } from './types';

export function useTheme() {
  return useContext(ThemeContext);
}

/** Returns the theme's colours, for embedded pages that draw with them. */
export function useThemeTokens() {
  const { colors: tokens } = useTheme();
  // Stable, since callers list it as an effect's dependency.
  const getTokenHash = useCallback((token: ColorToken) => (tokens[token] ?? '').replace('#', ''), [tokens]);
  return { tokens, getTokenHash };
}
