/*
 * Decides whether a line needs a tooltip by comparing its natural width with the width of its
 * container. A new text is first laid out unseen in a very wide box, then rendered again in its
 * final form.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Typography, type TypographyProps } from '@/ui/typography';
import { Tooltip } from './Tooltip';

interface TruncatedTextProps extends Omit<TypographyProps, 'children' | 'onPress' | 'numberOfLines'> {
  children: string;
}

/** A single line of text. If it is truncated, a press shows the whole text in a tooltip. */
export function TruncatedText({ children: text, ...rest }: TruncatedTextProps) {
  const [availableWidth, setAvailableWidth] = useState(0);
  const [measured, setMeasured] = useState({ text: '', width: 0 });
  // A changed text no longer matches, which starts a new measurement. An empty text counts as
  // measured from the start.
  const isMeasured = measured.text === text;
  // The tolerance of 1 absorbs fractions: 100.6 in a room of 100 isn't truncated.
  const isTruncated = isMeasured && measured.width > availableWidth + 1;
  // Later layouts are ignored, as they would replace the natural width with the limited one.
  const line = (
    <Typography
      {...rest}
      numberOfLines={1}
      onLayout={({ nativeEvent: { layout } }) => !isMeasured && setMeasured({ text, width: layout.width })}
    >
      {text}
    </Typography>
  );
  return (
    <View
      style={[stylesBase.container, !isMeasured && stylesBase.measuring]}
      onLayout={({ nativeEvent }) => setAvailableWidth(nativeEvent.layout.width)}
    >
      {/* Rendered invisibly and with unlimited width first, to measure the text. */}
      {!isMeasured && <View style={stylesBase.unlimited}>{line}</View>}
      {isMeasured && !isTruncated && line}
      {isTruncated && (
        <Tooltip color="dark" content={text}>
          {line}
        </Tooltip>
      )}
    </View>
  );
}

/**
 * `flex-start` keeps the line from stretching to 2000, which would then be measured as its width.
 */
const stylesBase = StyleSheet.create({
  container: { width: '100%' },
  measuring: { overflow: 'hidden' },
  unlimited: { width: 2000, alignItems: 'flex-start', opacity: 0 },
});
