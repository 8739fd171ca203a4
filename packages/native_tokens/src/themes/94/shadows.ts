/*
 * Builds the theme's shadows from four numbers each: offset, opacity and radius for iOS, and
 * elevation for Android.
 */
import type { Theme } from '@/ui/theme';

const shadow = (height: number, shadowOpacity: number, shadowRadius: number, elevation: number) => ({
  shadowColor: '#000000',
  shadowOffset: { width: 0, height },
  shadowOpacity,
  shadowRadius,
  elevation,
});

/**
 * The negative height of 'shadow-3' casts it upwards.
 */
export const shadows: Theme['shadows'] = {
  'shadow-1': shadow(7, 0.2, 10, 10),
  'shadow-2': shadow(1, 0.1, 7, 5),
  'shadow-3': shadow(-4, 0.04, 10, 10),
  'pressed-kind-1': shadow(2, 0.15, 5, 5),
};
