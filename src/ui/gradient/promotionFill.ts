import type { GradientToken, Theme } from '@/ui/theme';
import { gradientStyle } from './gradientStyle';

/** The ground of a promotion: a gradient's colours from top to bottom, those of the first where the theme lacks it. */
export function promotionFill({ gradients }: Theme, token?: GradientToken | '') {
  const gradient = token && (gradients[token] ?? gradients['gradient-1']);
  return gradient ? gradientStyle({ colors: gradient.colors }) : undefined;
}
