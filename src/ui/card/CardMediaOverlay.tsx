import { Children, type ReactNode, type Ref } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

export interface CardMediaOverlayProps extends ViewProps {
  ref?: Ref<View>;
  left?: ReactNode;
  /** Several badges stand one under the other. */
  right?: ReactNode;
}

/** The badges along the top of a card's picture. */
export function CardMediaOverlay({ left, right, style, ...rest }: CardMediaOverlayProps) {
  return (
    <View {...rest} style={[stylesBase.overlay, style]}>
      <View>{left}</View>
      <View style={stylesBase.right}>
        {Children.map(right, (badge) => badge && <View style={stylesBase.badge}>{badge}</View>)}
      </View>
    </View>
  );
}

const stylesBase = StyleSheet.create({
  overlay: { flexDirection: 'row', justifyContent: 'space-between', padding: 8, zIndex: 1 },
  right: { alignItems: 'flex-end' },
  badge: { marginBottom: 8 },
});
