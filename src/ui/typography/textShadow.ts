import type { TextStyle } from 'react-native';

/** Shadow for text on the upper part of a promotion's gradient, which is light. */
export const textShadow: TextStyle = {
  textShadowColor: 'rgba(0, 0, 0, 0.6)',
  textShadowOffset: { width: 0, height: 1 },
  textShadowRadius: 3,
};
