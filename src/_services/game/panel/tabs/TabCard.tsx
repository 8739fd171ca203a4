/*
 * Wraps a tab's content in a themed card; the caller's `style` comes last in the array, so it
 * overrides both the base and the theme styles.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';
import { type Theme, useStylesTheme } from '@/ui/theme';

/** Card with the content of a tab. */
export function TabCard({ style, ...rest }: ViewProps) {
  const themed = useStylesTheme(getStylesTheme);
  return <View {...rest} style={[stylesBase.card, themed.card, style]} />;
}

const stylesBase = StyleSheet.create({
  card: { width: 296, maxWidth: '100%', padding: 16, gap: 12, borderRadius: 6 },
});

const getStylesTheme = ({ colors }: Theme) => ({ card: { backgroundColor: colors['secondary-18'] } });
