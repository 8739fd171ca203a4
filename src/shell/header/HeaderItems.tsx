/*
 * Places its children in a vertically centred row with gaps of 8, which `style` can override.
 */
import type { Ref } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

export function HeaderItems({ style, ...rest }: ViewProps & { ref?: Ref<View> }) {
  return <View {...rest} style={[stylesBase.row, style]} />;
}

const stylesBase = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 8 } });
