import type { ReactNode, Ref } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

export interface ListProps {
  ref?: Ref<View>;
  /** Alignment on the cross axis. */
  align?: 'start' | 'center';
  isRow?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A column or a row of items. */
export function List({ ref, align = 'start', isRow, style, children }: ListProps) {
  return (
    <View ref={ref} style={[isRow && stylesBase.row, stylesBase[align], style]}>
      {children}
    </View>
  );
}

const stylesBase = StyleSheet.create({
  row: { flexDirection: 'row' },
  start: { alignItems: 'flex-start' },
  center: { alignItems: 'center' },
});
