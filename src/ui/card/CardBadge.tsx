/*
 * Lays out a label between two optional icons in a single row. A missing icon leaves out its
 * wrapper too, so no empty gap of 8 remains on that side.
 */
import type { ReactNode, Ref } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { type Theme, useStylesTheme } from '@/ui/theme';

export interface CardBadgeProps extends ViewProps {
  ref?: Ref<View>;
  left?: ReactNode;
  right?: ReactNode;
  /** Draws a disc behind both icons. */
  inversed?: boolean;
}

/** A label with an icon on each side. */
export function CardBadge({ left, right, inversed = false, style, children, ...rest }: CardBadgeProps) {
  const themed = useStylesTheme(getStylesTheme);
  return (
    <View {...rest} style={[stylesBase.badge, style]}>
      {left && <View style={inversed && themed.disc}>{left}</View>}
      <View style={stylesBase.middle}>{children}</View>
      {right && <View style={inversed && themed.disc}>{right}</View>}
    </View>
  );
}

const stylesBase = StyleSheet.create({
  badge: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: 8 },
  middle: { flexShrink: 1 },
});

/**
 * The disc has no padding, so it is as large as the icon. The radius of 50 makes a full circle of
 * a square icon up to 100 wide.
 */
const getStylesTheme = ({ colors }: Theme) => ({
  disc: { borderRadius: 50, backgroundColor: colors['brand-color-3-500'] },
});
