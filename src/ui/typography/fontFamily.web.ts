import type { TextStyle } from 'react-native';

const styles: Record<string, TextStyle> = {
  Arial: { fontFamily: 'Arial, Roboto, "Helvetica Neue", "Liberation Sans", sans-serif' },
  // The weight makes up for the face where it is missing.
  'Arial Black': { fontFamily: '"Arial Black", Roboto, "Helvetica Neue", Arial, sans-serif', fontWeight: '900' },
  Georgia: { fontFamily: 'Georgia, "Noto Serif", "Times New Roman", "Liberation Serif", serif' },
};

/** Not every computer has the theme's families. */
export const fontFamily = (family: string): TextStyle => styles[family] ?? { fontFamily: family };
