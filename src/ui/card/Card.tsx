import type { Ref } from 'react';
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { LimitTextScale } from '@/ui/typography';

export interface CardProps extends ViewProps {
  ref?: Ref<View>;
  hasShadow?: boolean;
  styleInner?: StyleProp<ViewStyle>;
}

export function Card({ hasShadow = false, style, styleInner, children, ...rest }: CardProps) {
  const themed = useStylesTheme(getStylesTheme);
  // Both views have the shadow style: iOS needs it on the outer view, which doesn't clip, and Android on the inner
  // view, which has a background.
  return (
    <View {...rest} style={[stylesBase.outer, hasShadow && themed.shadow, style]}>
      <View style={[stylesBase.inner, themed.inner, hasShadow && themed.shadow, styleInner]}>
        <LimitTextScale>{children}</LimitTextScale>
      </View>
    </View>
  );
}

const stylesBase = StyleSheet.create({
  outer: { flexGrow: 1, flexShrink: 1, width: '100%' },
  inner: { flex: 1, borderRadius: 6, overflow: 'hidden' },
});

const getStylesTheme = ({ colors, shadows }: Theme) => ({
  inner: { backgroundColor: colors['secondary-5'] },
  shadow: shadows['shadow-1'],
});
