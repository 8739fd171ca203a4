import { useCallback, useContext } from 'react';
import { ThemeContext } from './ThemeContext';
import type { ColorToken } from './types';

export function useTheme() {
  return useContext(ThemeContext);
}

/** The colour table, for what draws outside the app's own elements, such as embedded pages. */
export function useThemeTokens() {
  const { colors: tokens } = useTheme();
  // Callers list the function among an effect's dependencies.
  const getTokenHash = useCallback((token: ColorToken) => (tokens[token] ?? '').replace('#', ''), [tokens]);
  return { tokens, getTokenHash };
}
