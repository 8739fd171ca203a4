import type { TextStyle } from 'react-native';

/** The theme's families are there on this platform. */
export const fontFamily = (family: string): TextStyle => ({ fontFamily: family });
