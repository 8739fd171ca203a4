import { type Ref, useState } from 'react';
import { Text, type TextProps } from 'react-native';

/** A text that can be pressed, and shows it while a finger is on it. */
export function PressableText({ style, ...rest }: TextProps & { ref?: Ref<Text> }) {
  const [pressed, setPressed] = useState(false);
  return (
    <Text
      accessibilityRole="button"
      suppressHighlighting
      {...rest}
      onPressIn={() => setPressed(true)}
      onPressOut={() => setPressed(false)}
      style={[style, pressed && { opacity: 0.6 }]}
    />
  );
}
