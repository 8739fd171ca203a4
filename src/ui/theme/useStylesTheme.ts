import type { ColorToken, Theme } from './types';
import { useTheme } from './useTheme';

type GetStyles<Styles> = (theme: Theme) => Styles;

const stylesByTheme = new WeakMap<Theme, WeakMap<GetStyles<unknown>, unknown>>();

/** Computes styles from the theme. They are cached by function, so define it outside the component. */
export function useStylesTheme<Styles>(getStylesTheme: GetStyles<Styles>): Styles {
  const theme = useTheme();
  let cache = stylesByTheme.get(theme);
  if (!cache) {
    cache = new WeakMap();
    stylesByTheme.set(theme, cache);
  }
  if (!cache.has(getStylesTheme)) cache.set(getStylesTheme, getStylesTheme(theme));
  return cache.get(getStylesTheme) as Styles;
}

/** Returns a colour for backgrounds, borders and drawings. Text and icons use `textColors` instead. */
export function useColorTheme(token: ColorToken): string {
  return useTheme().colors[token];
}
