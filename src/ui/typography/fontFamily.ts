import type { TextStyle } from 'react-native';

/** iOS has the theme's fonts. */
export const fontFamily = (family: string): TextStyle => ({ fontFamily: family });
