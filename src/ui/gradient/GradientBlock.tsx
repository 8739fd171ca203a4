import type { Ref } from 'react';
import { View, type ViewProps } from 'react-native';
import type { GradientToken } from '@/ui/theme';

export interface GradientBlockProps extends ViewProps {
  ref?: Ref<View>;
  kind: GradientToken;
}

export function GradientBlock({ kind, ...rest }: GradientBlockProps) {
  return <View {...rest} />;
}
