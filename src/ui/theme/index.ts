export { addLayoutStyles } from './addLayoutStyles';
export { SvgWithTheme } from './SvgWithTheme';
export { ThemeConsumer, ThemeContext, ThemeProvider } from './ThemeContext';
export type { ColorToken, Gradient, GradientToken, Theme } from './types';
export { useColorTheme, useStylesTheme } from './useStylesTheme';
export { useTheme, useThemeTokens } from './useTheme';
