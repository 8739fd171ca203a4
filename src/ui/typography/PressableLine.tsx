import type { Ref } from 'react';
import { StyleSheet, Text, type TextProps, type TextStyle } from 'react-native';
import { ButtonBox } from '@/ui/button/ButtonBox';

/** Pressable text that isn't part of another text. The box around it gives it the touch area of a button. */
export function PressableLine({
  ref,
  numberOfLines,
  maxFontSizeMultiplier,
  style,
  children,
  ...rest
}: TextProps & { ref?: Ref<Text> }) {
  const { boxStyle, textStyle } = splitStyle(StyleSheet.flatten(style));
  return (
    <ButtonBox {...rest} style={boxStyle}>
      <Text ref={ref} numberOfLines={numberOfLines} maxFontSizeMultiplier={maxFontSizeMultiplier} style={textStyle}>
        {children}
      </Text>
    </ButtonBox>
  );
}

const textProperties = /^(color|font|letterSpacing|lineHeight|text|includeFontPadding|writingDirection|userSelect)/;

/** Separates text properties, such as the colour, from those of the layout. */
function splitStyle(style: TextStyle) {
  const entries = Object.entries(style);
  return {
    textStyle: Object.fromEntries(entries.filter(([key]) => textProperties.test(key))) as TextStyle,
    boxStyle: Object.fromEntries(entries.filter(([key]) => !textProperties.test(key))) as TextStyle,
  };
}
