/*
 * Lays out a row with one slot at the left and a stack of badges pushed to the right edge by an
 * automatic margin.
 */
import { Children, type ReactNode, type Ref } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

export interface CardMediaOverlayProps extends ViewProps {
  ref?: Ref<View>;
  left?: ReactNode;
  /** Several badges are stacked. */
  right?: ReactNode;
}

/** Badges at the top of a card's picture. */
export function CardMediaOverlay({ left, right, style, ...rest }: CardMediaOverlayProps) {
  // `toArray` drops null, undefined and booleans, so a badge behind a false condition leaves no
  // empty wrapper.
  const badges = Children.toArray(right);
  return (
    <View {...rest} style={[stylesBase.overlay, style]}>
      {left && <View>{left}</View>}
      {badges.length > 0 && <View style={stylesBase.right}>{badges}</View>}
    </View>
  );
}

const stylesBase = StyleSheet.create({
  overlay: { flexDirection: 'row', gap: 8, padding: 8, zIndex: 1 },
  right: { flexShrink: 1, marginLeft: 'auto', alignItems: 'flex-end', gap: 8 },
});
