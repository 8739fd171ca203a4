import type { KeyboardEvent, Ref } from 'react';
import { Text, type TextProps } from 'react-native';

/** A text that can be pressed, by keyboard too. The page's styles show the press. */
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
