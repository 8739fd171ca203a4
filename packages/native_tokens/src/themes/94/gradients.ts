/*
 * Fills the theme's gradient slots, seven of them with a tint that runs into the page colour and
 * so ends without an edge; slots set to null hold no gradient.
 */
import type { Theme } from '@/ui/theme';

const pageColor = '#2F2B2A';
/**
 * The page colour with no opacity: 2F, 2B and 2A are 47, 43 and 42. If only one of the two
 * changed, fades would shift in hue.
 */
const transparentPageColor = 'rgba(47, 43, 42, 0)';

export const gradients: Theme['gradients'] = {
  'gradient-1': { colors: ['#9194B5', pageColor] },
  'gradient-2': { colors: ['#A96565', pageColor] },
  'gradient-3': { colors: ['#6D8E7D', pageColor] },
  'gradient-4': { colors: ['#B58DB9', pageColor] },
  'gradient-5': { colors: ['#997E5E', pageColor] },
  'gradient-6': { colors: ['#3C7B8F', pageColor] },
  'gradient-7': { colors: ['#C49D9B', pageColor] },
  'gradient-8': { colors: ['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.4)'], angle: 0, locations: [0.5, 1] },
  'gradient-9': { colors: [pageColor, transparentPageColor], angle: 270, locations: [0.4, 1] },
  'gradient-10': { colors: ['#433E3D', 'rgba(67, 62, 61, 0.5)'] },
  'gradient-11': { colors: [pageColor, transparentPageColor], angle: 0 },
  'gradient-13': null,
  'gradient-14': null,
  'gradient-15': null,
  'gradient-16': null,
  'gradient-17': null,
  'gradient-18': null,
  'gradient-19': null,
};
