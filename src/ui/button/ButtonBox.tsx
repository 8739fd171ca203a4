import type { ReactNode, Ref } from 'react';
import { Pressable, type PressableProps, type StyleProp, type View, type ViewStyle } from 'react-native';

export interface ButtonBoxProps extends Omit<PressableProps, 'children' | 'style'> {
  ref?: Ref<View>;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A press area for what carries its own look. */
export function ButtonBox(props: ButtonBoxProps) {
  return <Pressable accessibilityRole="button" {...props} />;
}
