import type { Theme } from '@/ui/theme';
import { colors } from './colors';
import { gradients } from './gradients';
import { shadows } from './shadows';

export const THEME: Theme = {
  name: '94',
  isLight: true,
  colors,
  gradients,
  shadows,
  fonts: { ui: { fontFamily: 'Arial' }, card: { fontFamily: 'Arial Black' }, banner: { fontFamily: 'Georgia' } },
  borderRadius: { button: 20, input: 20 },
  tokens: { preloader_width: 179, preloader_height: 80, preloader_loader: false },
  logo: { width: 98, height: 24, Logo: '', LogoShort: '' },
  Placeholder: () => null,
  spinner: '',
  preloader: '',
  dataUri_superMain: { sport: 0, livedealers: 0, casino: 0, bonuses: 0 },
};
