import type { ColorToken, Theme } from './types';
import { useTheme } from './useTheme';

type StylesOf<Styles> = (theme: Theme) => Styles;

const tablesByTheme = new WeakMap<Theme, WeakMap<StylesOf<unknown>, unknown>>();

/** An element's themed table. All elements that pass the same function share one table for each theme. */
export function useStylesTheme<Styles>(getStylesTheme: StylesOf<Styles>): Styles {
  const theme = useTheme();
  let tables = tablesByTheme.get(theme);
  if (!tables) {
    tables = new WeakMap();
    tablesByTheme.set(theme, tables);
  }
  if (!tables.has(getStylesTheme)) tables.set(getStylesTheme, getStylesTheme(theme));
  return tables.get(getStylesTheme) as Styles;
}

/** A token's colour as a plain value, for a ground, a border or a drawing. Texts and icons have their own (`letters`). */
export function useColorTheme(token: ColorToken): string {
  return useTheme().colors[token];
}
