/** The one type scale, in points. */
export const typeScale = {
  xxs: { fontSize: 10, lineHeight: 14 },
  xs: { fontSize: 12, lineHeight: 16 },
  sm: { fontSize: 14, lineHeight: 20 },
  m: { fontSize: 16, lineHeight: 22 },
  lg: { fontSize: 18, lineHeight: 24 },
  xl: { fontSize: 20, lineHeight: 26 },
  '2xl': { fontSize: 24, lineHeight: 30 },
  '3xl': { fontSize: 32, lineHeight: 38 },
} as const;

export type TypeSize = keyof typeof typeScale;
