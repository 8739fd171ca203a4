import type { ReactNode, Ref } from 'react';
import { Pressable, type PressableProps, type StyleProp, StyleSheet, type View, type ViewStyle } from 'react-native';
import { useKeepFocusWhenDisabled } from '@/platform/disabledFocus';
import { Spinner } from '@/ui/feedback/Spinner';
import { usePress } from './usePress';

export interface ButtonBoxProps extends Omit<PressableProps, 'children' | 'style'> {
  ref?: Ref<View>;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A button without background and border, for an icon or other content. Shows a spinner while `onPress` is pending. */
export function ButtonBox({ onPress, style, children, ...rest }: ButtonBoxProps) {
  const { isBusy, ...press } = usePress(onPress);
  useKeepFocusWhenDisabled(rest.disabled);
  return (
    <Pressable
      accessibilityRole="button"
      // Extends the touch area of a small icon to 44 x 44.
      hitSlop={12}
      // `useKeepFocusWhenDisabled` needs a constant `tabIndex`.
      tabIndex={0}
      {...rest}
      aria-busy={isBusy || undefined}
      {...press}
      style={({ pressed }) => [(pressed || isBusy) && stylesBase.pressed, style]}
    >
      {children}
      {isBusy && <Spinner />}
    </Pressable>
  );
}

const stylesBase = StyleSheet.create({ pressed: { opacity: 0.6 } });
