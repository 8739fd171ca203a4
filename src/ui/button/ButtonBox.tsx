import type { ReactNode, Ref } from 'react';
import { Pressable, type PressableProps, type StyleProp, StyleSheet, type View, type ViewStyle } from 'react-native';

export interface ButtonBoxProps extends Omit<PressableProps, 'children' | 'style'> {
  ref?: Ref<View>;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A press area for what carries its own look. */
export function ButtonBox({ style, ...rest }: ButtonBoxProps) {
  return (
    <Pressable
      accessibilityRole="button"
      // Makes the target of an icon 44 wide and high.
      hitSlop={10}
      {...rest}
      style={({ pressed }) => [pressed && stylesBase.pressed, style]}
    />
  );
}

const stylesBase = StyleSheet.create({ pressed: { opacity: 0.6 } });
