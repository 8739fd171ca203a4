import type { KeyboardEvent, Ref } from 'react';
import { Text, type TextProps } from 'react-native';

/** Pressable text that also reacts to the keyboard. Global styles dim it while pressed. */
export function PressableText(props: TextProps & { ref?: Ref<Text> }) {
  const keyboard = {
    tabIndex: 0,
    onKeyDown: (event: KeyboardEvent<HTMLElement>) => {
      if (event.key === 'Enter' || event.key === ' ') {
        event.preventDefault();
        event.currentTarget.click();
      }
    },
  };
  return <Text accessibilityRole="button" {...(keyboard as object)} {...props} />;
}
