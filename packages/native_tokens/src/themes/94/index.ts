/*
 * Gathers the palette, gradients, shadows and pictures of the neighbouring files into the one
 * object that describes the theme. Nothing is computed here: the parts are passed on as imported,
 * beside fixed values for fonts, radii and sizes. The type lets the compiler report a part of the
 * wrong shape.
 */
import type { Theme } from '@/ui/theme';
import { colors, textColors } from './colors';
import { gradients } from './gradients';
import { Placeholder } from './Placeholder';
import { Logo, LogoShort, preloader, spinner } from './pictures';
import { shadows } from './shadows';

export const THEME: Theme = {
  name: '94',
  isLight: true,
  colors,
  textColors,
  gradients,
  shadows,
  fonts: { ui: { fontFamily: 'Arial' }, card: { fontFamily: 'Arial Black' }, banner: { fontFamily: 'Georgia' } },
  borderRadius: { button: 20, input: 20 },
  tokens: { preloader_width: 179, preloader_height: 80, preloader_loader: false },
  logo: { width: 98, height: 24, Logo, LogoShort },
  Placeholder,
  spinner,
  preloader,
  // Separate files, so that only the page that shows them loads them.
  dataUri_superMain: {
    sport: require('./supermain-card-sport.png'),
    livedealers: require('./supermain-card-live-dealers.png'),
    casino: require('./supermain-card-casino.png'),
    bonuses: require('./supermain-card-bonuses.png'),
  },
};
