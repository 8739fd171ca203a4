/*
 * Puts a themed background and a minimum height of 80 behind a card's details. The caller's
 * `style` comes last, so it can replace both.
 */
import type { Ref } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { type Theme, useStylesTheme } from '@/ui/theme';

/** The dark panel for a card's details. */
export function CardMediaDetails({ style, ...rest }: ViewProps & { ref?: Ref<View> }) {
  const themed = useStylesTheme(getStylesTheme);
  return <View {...rest} style={[stylesBase.panel, themed.panel, style]} />;
}

const stylesBase = StyleSheet.create({ panel: { minHeight: 80 } });

const getStylesTheme = ({ colors }: Theme) => ({ panel: { backgroundColor: colors['secondary-18'] } });
