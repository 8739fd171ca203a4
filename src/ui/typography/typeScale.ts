/** The app's font sizes and line heights, in points. */
export const typeScale = {
  xxs: { fontSize: 10, lineHeight: 12 },
  xs: { fontSize: 11, lineHeight: 14 },
  sm: { fontSize: 12, lineHeight: 16 },
  m: { fontSize: 14, lineHeight: 20 },
  lg: { fontSize: 16, lineHeight: 22 },
  xl: { fontSize: 18, lineHeight: 24 },
  '2xl': { fontSize: 24, lineHeight: 30 },
  '3xl': { fontSize: 32, lineHeight: 40 },
} as const;

export type TypeSize = keyof typeof typeScale;
