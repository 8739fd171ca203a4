import { type ReactNode, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useLostFocus } from '@/platform/lostFocus';
import { Spinner } from './Spinner';

interface BusyProps {
  isBusy: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A form that stays under its spinner while it is saved, so that the keyboard's focus stays in it. */
export function Busy({ isBusy, style, children }: BusyProps) {
  const form = useRef<View>(null);
  useLostFocus(form);
  return (
    <View>
      <View ref={form} tabIndex={-1} style={[stylesBase.form, style, isBusy && stylesBase.busy]}>
        {children}
      </View>
      {isBusy && <Spinner />}
    </View>
  );
}

const stylesBase = StyleSheet.create({
  form: { outlineWidth: 0 },
  busy: { opacity: 0.4, pointerEvents: 'none' },
});
