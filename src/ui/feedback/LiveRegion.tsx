import type { ReactNode, Ref } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface LiveRegionProps {
  ref?: Ref<View>;
  isSilent?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/**
 * Screen readers announce what appears in this region. Render it also while it is empty: some screen readers ignore
 * regions that are added together with their content.
 */
export function LiveRegion({ ref, isSilent = false, style, children }: LiveRegionProps) {
  return (
    <View
      ref={ref}
      aria-live={isSilent ? 'off' : 'polite'}
      // Otherwise Android leaves out this view, as it draws nothing, and announces nothing.
      collapsable={false}
      style={children ? style : stylesBase.empty}
    >
      {children}
    </View>
  );
}

// Absolute, so that an empty region adds no gap to its column.
const stylesBase = StyleSheet.create({ empty: { position: 'absolute' } });
