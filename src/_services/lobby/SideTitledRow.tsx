/*
 * Puts a coloured column of fixed width beside the games and gives both the same height.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { GAP, SIDE_WIDTH } from './rowLayouts';

/** Row of games with a narrow column for its title. */
export function SideTitledRow({ height, side, children }: { height: number; side: ReactNode; children: ReactNode }) {
  const themed = useStylesTheme(getStylesTheme);
  return (
    <View style={[stylesBase.row, { height }]}>
      <View style={[stylesBase.side, themed.side]}>{side}</View>
      <View style={stylesBase.content}>{children}</View>
    </View>
  );
}

/**
 * The column stretches to the row's height by default, which gives an absolutely positioned title
 * a box to sit in. The games take the width left after the column and the gap.
 */
const stylesBase = StyleSheet.create({
  row: { flexDirection: 'row', gap: GAP, marginBottom: 16 },
  side: { width: SIDE_WIDTH, borderRadius: 6 },
  content: { flex: 1 },
});

const getStylesTheme = ({ colors }: Theme) => ({ side: { backgroundColor: colors['secondary-4'] } });
