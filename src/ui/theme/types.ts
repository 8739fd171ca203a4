import type { ComponentType } from 'react';
import type { ImageSourcePropType, ViewStyle } from 'react-native';

type Step = 100 | 300 | 400 | 500 | 600;

export type ColorToken =
  | `brand-color-${1 | 2 | 3}-${Step}`
  | `primary-1-${Step | 200}`
  | `secondary-${1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9 | 10 | 11 | 12 | 13 | 14 | 15 | 16 | 17 | 18 | 19}`
  | `${'error' | 'success' | 'warning' | 'info'}-${500 | 600}`
  | `status-color-${1 | 2 | 3 | 4 | 5 | 6 | 7}`
  | 'blur-text-shadow-color';

export type GradientToken = `gradient-${number}`;

export interface Gradient {
  colors: readonly [string, string, ...string[]];
  /** Where each colour stands, from 0 to 1. */
  locations?: readonly [number, number, ...number[]];
  /** In degrees: 0, as without it, runs downward, 90 to the right. */
  angle?: number;
}

export type ShadowToken = 'shadow-1' | 'shadow-2' | 'shadow-3' | 'pressed-kind-1';

export type Shadow = Pick<ViewStyle, 'shadowColor' | 'shadowOffset' | 'shadowOpacity' | 'shadowRadius' | 'elevation'>;

/** A picture address, or an element that is drawn in the picture's place. */
export type ThemePicture = string | ComponentType;

export interface Theme {
  name: string;
  isLight: boolean;
  colors: Record<ColorToken, string>;
  /** The same colours as texts, icons and drawings have them. */
  letters: Record<ColorToken, string>;
  /** Some tokens exist without a gradient. */
  gradients: Partial<Record<GradientToken, Gradient | null>>;
  shadows: Record<ShadowToken, Shadow>;
  fonts: Record<'ui' | 'card' | 'banner', { fontFamily: string }>;
  borderRadius: { button: number; input: number };
  tokens: { preloader_width: number; preloader_height: number; preloader_loader: boolean };
  logo: { width: number; height: number; Logo: string; LogoShort: string };
  Placeholder: ComponentType<{ width?: number | string; height?: number | string }>;
  spinner: ThemePicture;
  preloader: ThemePicture;
  dataUri_superMain: Record<'sport' | 'livedealers' | 'casino' | 'bonuses', ImageSourcePropType>;
}
