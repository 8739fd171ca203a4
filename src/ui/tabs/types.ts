import type { ReactElement, ReactNode, Ref } from 'react';
import type { PressableProps, StyleProp, View, ViewStyle } from 'react-native';

/** Props of all kinds of tabs. */
export interface TabProps extends Omit<PressableProps, 'children' | 'style' | 'onPress'> {
  ref?: Ref<View>;
  text?: string;
  /** Wraps the label, such as with a badge. */
  textWrap?: (label: ReactElement, tab: { active: boolean; index?: number }) => ReactNode;
  index?: number;
  active?: boolean;
  onChange?: (index: number) => void;
  style?: StyleProp<ViewStyle>;
}
