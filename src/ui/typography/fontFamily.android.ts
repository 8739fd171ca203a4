import type { TextStyle } from 'react-native';

const families: Record<string, string> = { Arial: 'sans-serif', 'Arial Black': 'sans-serif-black', Georgia: 'serif' };

/** Android has its own fonts in place of the theme's. */
export const fontFamily = (family: string): TextStyle => ({ fontFamily: families[family] ?? family });
