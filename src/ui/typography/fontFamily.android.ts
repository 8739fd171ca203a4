import type { TextStyle } from 'react-native';

const families: Record<string, string> = { Arial: 'sans-serif', 'Arial Black': 'sans-serif-black', Georgia: 'serif' };

/** Android has faces of its own in the place of the theme's families. */
export const fontFamily = (family: string): TextStyle => ({ fontFamily: families[family] ?? family });
