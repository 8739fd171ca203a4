import { createContext } from 'react';
import type { Theme } from './types';

/** Nothing is drawn outside the provider, so its default is never read for a colour. */
export const ThemeContext = createContext({} as Theme);
export const ThemeProvider = ThemeContext.Provider;
export const ThemeConsumer = ThemeContext.Consumer;
