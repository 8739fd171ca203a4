import type { TextStyle } from 'react-native';

/** For texts on the upper part of a promotion's gradient, where that is light. */
export const textShade: TextStyle = {
  textShadowColor: 'rgba(0, 0, 0, 0.6)',
  textShadowOffset: { width: 0, height: 1 },
  textShadowRadius: 3,
};
