import type { GradientToken, Theme } from '@/ui/theme';
import { gradientStyle } from './gradientStyle';

/** Background of a promotion: the gradient's colours from top to bottom. Unknown gradients use the first one. */
export function promotionFill({ gradients }: Theme, token?: GradientToken | '') {
  const gradient = token && (gradients[token] ?? gradients['gradient-1']);
  return gradient ? gradientStyle({ colors: gradient.colors }) : undefined;
}
