import { StyleSheet, View, type ViewProps } from 'react-native';
import { type Theme, useStylesTheme } from '@/ui/theme';

/** Label on a promotion's picture, with a background that keeps it legible. */
export function PromoCardNote({ style, ...rest }: ViewProps) {
  const themed = useStylesTheme(getStylesTheme);
  return <View {...rest} style={[stylesBase.note, themed.note, style]} />;
}

const stylesBase = StyleSheet.create({ note: { paddingVertical: 4, paddingHorizontal: 8, borderRadius: 4 } });

const getStylesTheme = ({ colors }: Theme) => ({ note: { backgroundColor: colors['secondary-14'] } });
