import type { Ref } from 'react';
import { View, type ViewProps } from 'react-native';
import { type GradientToken, type Theme, useStylesTheme } from '@/ui/theme';
import { getGradientStyle } from './gradientStyle';

export interface GradientBlockProps extends ViewProps {
  ref?: Ref<View>;
  kind: GradientToken;
}

/** A box with a gradient of the theme as background, or none if the theme doesn't define it. */
export function GradientBlock({ kind, style, ...rest }: GradientBlockProps) {
  const fills = useStylesTheme(getStylesTheme);
  return <View {...rest} style={[fills[kind], style]} />;
}

const getStylesTheme = ({ gradients }: Theme) =>
  Object.fromEntries(
    Object.entries(gradients).map(([token, gradient]) => [token, gradient && getGradientStyle(gradient)]),
  );
