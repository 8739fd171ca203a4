import type { Ref } from 'react';
import { StyleSheet, Text, type TextProps, type TextStyle } from 'react-native';
import { ButtonBox } from '@/ui/button/ButtonBox';

/** A text of its own that can be pressed. Only a box around it can have the reach of a button. */
export function PressableLine({
  ref,
  numberOfLines,
  maxFontSizeMultiplier,
  style,
  children,
  ...rest
}: TextProps & { ref?: Ref<Text> }) {
  const { box, look } = split(StyleSheet.flatten(style));
  return (
    <ButtonBox {...rest} style={box}>
      <Text ref={ref} numberOfLines={numberOfLines} maxFontSizeMultiplier={maxFontSizeMultiplier} style={look}>
        {children}
      </Text>
    </ButtonBox>
  );
}

const ofText = /^(color|font|letterSpacing|lineHeight|text|includeFontPadding|writingDirection|userSelect)/;

/** What a style says of the letters, and what of their place. */
function split(style: TextStyle) {
  const entries = Object.entries(style);
  return {
    look: Object.fromEntries(entries.filter(([key]) => ofText.test(key))) as TextStyle,
    box: Object.fromEntries(entries.filter(([key]) => !ofText.test(key))) as TextStyle,
  };
}
