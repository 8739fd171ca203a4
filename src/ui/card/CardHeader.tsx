/*
 * Draws a bar with a stretching left side and a right side that is as wide as its content. Both
 * wrappers are rendered even when empty, so the layout stays the same. Children passed by the
 * caller don't appear, because the two sides replace them.
 */
import type { ReactNode, Ref } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { type Theme, useStylesTheme } from '@/ui/theme';

export interface CardHeaderProps extends ViewProps {
  ref?: Ref<View>;
  /** Fills the width next to `right`. */
  left?: ReactNode;
  right?: ReactNode;
  kind?: 'light' | 'dark';
}

/** The title bar of a card. */
export function CardHeader({ left, right, kind = 'light', style, ...rest }: CardHeaderProps) {
  const backgrounds = useStylesTheme(getStylesTheme);
  return (
    <View {...rest} style={[stylesBase.header, backgrounds[kind], style]}>
      <View style={[stylesBase.side, stylesBase.left]}>{left}</View>
      <View style={stylesBase.side}>{right}</View>
    </View>
  );
}

const stylesBase = StyleSheet.create({
  header: {
    width: '100%',
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    paddingHorizontal: 8,
  },
  side: { flexDirection: 'row', alignItems: 'center' },
  left: { flex: 1 },
});

/**
 * The keys must match the values of `kind`, which selects the background by name.
 */
const getStylesTheme = ({ colors }: Theme) => ({
  light: { backgroundColor: colors['secondary-5'] },
  dark: { backgroundColor: colors['secondary-18'] },
});
