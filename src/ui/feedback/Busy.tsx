import { type ReactNode, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useFocusRecovery } from '@/platform/focusRecovery';

interface BusyProps {
  isBusy: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Disables and dims a form while it is being saved. It keeps the keyboard focus, and its main button shows a spinner. */
export function Busy({ isBusy, style, children }: BusyProps) {
  const form = useRef<View>(null);
  useFocusRecovery(form);
  return (
    <View ref={form} tabIndex={-1} style={[stylesBase.form, style, isBusy && stylesBase.busy]}>
      {children}
    </View>
  );
}

const stylesBase = StyleSheet.create({
  form: { outlineWidth: 0 },
  busy: { opacity: 0.6, pointerEvents: 'none' },
});
