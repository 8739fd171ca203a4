import type { TextStyle } from 'react-native';

const styles: Record<string, TextStyle> = {
  Arial: { fontFamily: 'Arial, Roboto, "Helvetica Neue", "Liberation Sans", sans-serif' },
  // The weight makes fallback fonts look similar.
  'Arial Black': { fontFamily: '"Arial Black", Roboto, "Helvetica Neue", Arial, sans-serif', fontWeight: '900' },
  Georgia: { fontFamily: 'Georgia, "Noto Serif", "Times New Roman", "Liberation Serif", serif' },
};

/** Adds fallbacks, since not every computer has the theme's fonts. */
export const fontFamily = (family: string): TextStyle => styles[family] ?? { fontFamily: family };
