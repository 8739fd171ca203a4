/*
 * Gives the theme two colour tables with the same token names. The first is the base palette; the
 * second copies it and then replaces ten entries for text and icons. A change to the base
 * therefore reaches text too, unless the token is replaced there: 'brand-color-1-400' is '#B65D28'
 * in both tables, while 'brand-color-1-500' is '#D86927' in the first and '#ED9560' in the second.
 */
import type { Theme } from '@/ui/theme';

/**
 * Tokens with equal values are separate strings: 'secondary-1', 'secondary-6' and 'secondary-7'
 * are all '#1F1B18', and changing one leaves the others as they are. 'secondary-4' equals the page
 * colour that gradients.ts writes out again for its fades, so the two have to change together.
 */
export const colors: Theme['colors'] = {
  'brand-color-1-100': '#40312A',
  'brand-color-1-300': '#834A28',
  'brand-color-1-400': '#B65D28',
  'brand-color-1-500': '#D86927',
  'brand-color-1-600': '#E08752',

  'brand-color-2-100': '#2E332D',
  'brand-color-2-300': '#2C553A',
  'brand-color-2-400': '#2A6F43',
  'brand-color-2-500': '#298049',
  'brand-color-2-600': '#4F8D61',

  'brand-color-3-100': '#33373C',
  'brand-color-3-300': '#416583',
  'brand-color-3-400': '#4C88B9',
  'brand-color-3-500': '#549FDD',
  'brand-color-3-600': '#76B2E4',

  'primary-1-100': '#5E5750',
  'primary-1-200': '#7B7169',
  'primary-1-300': '#9F9288',
  'primary-1-400': '#CCBBAE',
  'primary-1-500': '#E0CEBF',
  'primary-1-600': '#E6D8CC',

  'secondary-1': '#1F1B18',
  'secondary-2': '#392F24',
  'secondary-3': '#DFC7B4',
  'secondary-4': '#2F2B2A',
  'secondary-5': '#433E3D',
  'secondary-6': '#1F1B18',
  'secondary-7': '#1F1B18',
  'secondary-8': '#392F24',
  'secondary-9': '#DFC7B4',
  'secondary-10': '#DB4439',
  'secondary-11': '#409672',
  'secondary-12': '#6838B7',
  'secondary-13': '#DFC7B4',
  'secondary-14': 'rgba(0, 0, 0, 0.6)',
  'secondary-15': '#232020',
  'secondary-16': '#B1B1B1',
  'secondary-17': '#FFFFFF',
  'secondary-18': '#272423',
  'secondary-19': '#433E3D',

  'error-500': '#CA483F',
  'error-600': 'rgba(191, 48, 37, 0.9)',
  'success-500': '#4ABD8D',
  'success-600': 'rgba(62, 151, 114, 0.9)',
  'warning-500': '#F0B51C',
  'warning-600': 'rgba(193, 146, 23, 0.9)',
  'info-500': '#389FC9',
  'info-600': 'rgba(36, 113, 143, 0.9)',

  'status-color-1': '#71DD55',
  'status-color-2': '#3EE8C7',
  'status-color-3': '#F28130',
  'status-color-4': '#78BBD2',
  'status-color-5': '#F7CD47',
  'status-color-6': '#ADC1D2',
  'status-color-7': '#A259FF',

  'blur-text-shadow-color': 'rgba(255,255,255,0.6)',
};

/** Colours for text and icons. Some have to be lighter than the same token used as a background for white text. */
export const textColors: Theme['textColors'] = {
  ...colors,
  'brand-color-1-500': '#ED9560',
  'brand-color-2-500': '#3EC16E',
  'brand-color-3-400': '#71B0E3',
  'brand-color-3-500': '#71B0E3',
  'primary-1-200': '#B3A9A0',
  'primary-1-300': '#BCB0A5',
  // Text of promotions, whose gradients are lighter than the page.
  'secondary-13': '#F1E8E0',
  'error-500': '#F39790',
  'info-500': '#63B4D5',
  'success-500': '#4BBE8E',
};
