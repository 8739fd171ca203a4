import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface BusyProps {
  isBusy: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/**
 * Disables and dims a form while it is being saved. The form's button shows the spinner. Code can focus the form
 * (`tabIndex`), so that the keyboard focus stays there when the focused element is removed. Without a role, screen readers
 * would then read out its whole content.
 */
export function Busy({ isBusy, style, children }: BusyProps) {
  return (
    <View role="group" tabIndex={-1} style={[stylesBase.form, style, isBusy && stylesBase.busy]}>
      {children}
    </View>
  );
}

const stylesBase = StyleSheet.create({
  form: { outlineWidth: 0 },
  busy: { opacity: 0.6, pointerEvents: 'none' },
});
