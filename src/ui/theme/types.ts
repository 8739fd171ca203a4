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
  /** Position of each colour, from 0 to 1. */
  locations?: readonly [number, number, ...number[]];
  /** In degrees: 0 (default) points down, 90 to the right. */
  angle?: number;
}

export type ShadowToken = 'shadow-1' | 'shadow-2' | 'shadow-3' | 'pressed-kind-1';

export type Shadow = Pick<ViewStyle, 'shadowColor' | 'shadowOffset' | 'shadowOpacity' | 'shadowRadius' | 'elevation'>;

export type ThemePicture = string | ComponentType;

export interface Theme {
  name: string;
  /** Not used: all themes are dark. */
  isLight: boolean;
  colors: Record<ColorToken, string>;
  /** The same colours for text and icons. Some are lighter, to be readable. */
  textColors: Record<ColorToken, string>;
  gradients: Partial<Record<GradientToken, Gradient | null>>;
  shadows: Record<ShadowToken, Shadow>;
  fonts: Record<'ui' | 'card' | 'banner', { fontFamily: string }>;
  borderRadius: { button: number; input: number };
  /** Size of the `preloader`, and whether a rotating ring is shown below it. */
  tokens: { preloader_width: number; preloader_height: number; preloader_loader: boolean };
  logo: { width: number; height: number; Logo: string; LogoShort: string };
  /** Replaces an image that isn't loaded. */
  Placeholder: ComponentType<{ width?: number | string; height?: number | string }>;
  /** Shown over content that is loading. */
  spinner: ThemePicture;
  /** Shown in place of content that is loading. */
  preloader: ThemePicture;
  /** Pictures of the tiles on the landing page. */
  dataUri_superMain: Record<'sport' | 'livedealers' | 'casino' | 'bonuses', ImageSourcePropType>;
}
