import type { ReactNode, Ref } from 'react';
import { Pressable, type PressableProps, type StyleProp, type View, type ViewStyle } from 'react-native';
import type { ButtonKind, ButtonSize } from './ButtonContext';
import { ButtonText } from './ButtonText';

export interface ButtonProps extends Omit<PressableProps, 'children' | 'style' | 'disabled'> {
  ref?: Ref<View>;
  /** The label; with it the children are not drawn. */
  text?: string;
  kind?: ButtonKind;
  size?: ButtonSize;
  disabled?: boolean;
  /** Draws the pressed look without a press: a menu's current entry. */
  active?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export function Button({ text, children, active, kind, size, ...rest }: ButtonProps) {
  return (
    <Pressable accessibilityRole="button" {...rest}>
      {text ? <ButtonText>{text}</ButtonText> : children}
    </Pressable>
  );
}
