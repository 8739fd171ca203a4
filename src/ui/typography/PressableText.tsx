import { type Ref, useState } from 'react';
import { Text, type TextProps } from 'react-native';
import { usePress } from '@/ui/button/usePress';

/** Pressable text, also inside another text. It is dimmed while pressed. */
export function PressableText({ style, onPress, ...rest }: TextProps & { ref?: Ref<Text> }) {
  const [pressed, setPressed] = useState(false);
  const press = usePress(onPress);
  return (
    <Text
      // Screen readers on phones reach nothing but links inside a text.
      accessibilityRole="link"
      suppressHighlighting
      {...rest}
      onPress={press.onPress ?? undefined}
      onPressIn={() => setPressed(true)}
      onPressOut={() => setPressed(false)}
      style={[style, pressed && { opacity: 0.6 }]}
    />
  );
}
