import type { ReactElement, ReactNode, Ref } from 'react';
import type { PressableProps, StyleProp, View, ViewStyle } from 'react-native';

/** What every kind of tab takes. */
export interface TabProps extends Omit<PressableProps, 'children' | 'style' | 'onPress'> {
  ref?: Ref<View>;
  text?: string;
  /** Draws something around the label, such as a badge. */
  textWrap?: (label: ReactElement, tab: { active: boolean; index?: number }) => ReactNode;
  index?: number;
  active?: boolean;
  onChange?: (index: number) => void;
  style?: StyleProp<ViewStyle>;
}
