import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface BusyProps {
  isBusy: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Disables and dims its content while it is being saved or removed. A form's button shows the spinner. */
export function Busy({ isBusy, style, children }: BusyProps) {
  return (
    // `useFocusRecovery` focuses this view when its focused element is removed. The role then keeps screen readers from
    // reading out the whole form.
    <View role="group" tabIndex={-1} style={[style, isBusy && stylesBase.busy]}>
      {children}
    </View>
  );
}

const stylesBase = StyleSheet.create({ busy: { opacity: 0.6, pointerEvents: 'none' } });
