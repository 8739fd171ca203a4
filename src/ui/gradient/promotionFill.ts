import type { GradientToken, Theme } from '@/ui/theme';
import { getGradientStyle } from './gradientStyle';

/** Background of a promotion: the gradient's colours from top to bottom. Unknown gradients use the first one. */
export function getPromotionFill({ gradients }: Theme, token?: GradientToken | '') {
  const gradient = token && (gradients[token] ?? gradients['gradient-1']);
  return gradient ? getGradientStyle({ colors: gradient.colors }) : undefined;
}
