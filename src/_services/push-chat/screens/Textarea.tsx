import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Input, type InputProps } from '@/ui/form';
import { type ColorToken, useTheme } from '@/ui/theme';
import { useTextScale } from '@/ui/typography';

interface TextareaProps extends InputProps {
  maxRows?: number;
  placeHolderTextColor: ColorToken;
}

const LINE_HEIGHT = 18;
/** Height that the input needs besides its lines. */
const FRAME_HEIGHT = 16;
/** Height that `onContentSizeChange` reports besides the lines. */
const REPORTED_FRAME_HEIGHT = 17;

/** Input that grows with its text. */
export function Textarea({ maxRows = 1, placeHolderTextColor, styleWrap, style, ...rest }: TextareaProps) {
  const [lines, setLines] = useState(1);
  const { textColors } = useTheme();
  // The phone's text size setting also enlarges the input's `lineHeight`.
  const lineHeight = LINE_HEIGHT * useTextScale();
  const height = Math.max(Math.min(lines, maxRows), 1) * lineHeight + FRAME_HEIGHT;
  return (
    <Input
      {...rest}
      multiline
      numberOfLines={maxRows}
      placeholderTextColor={textColors[placeHolderTextColor]}
      onContentSizeChange={({ nativeEvent }) =>
        setLines((nativeEvent.contentSize.height - REPORTED_FRAME_HEIGHT) / lineHeight)
      }
      styleWrap={[stylesBase.wrap, { maxHeight: height }, styleWrap]}
      style={[stylesBase.input, { height }, style]}
    />
  );
}

const stylesBase = StyleSheet.create({
  wrap: { flex: 1, minHeight: 34 },
  input: { minHeight: 34, paddingVertical: 7, lineHeight: LINE_HEIGHT },
});
