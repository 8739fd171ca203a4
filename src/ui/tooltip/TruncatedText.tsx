import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Typography, type TypographyProps } from '@/ui/typography';
import { Tooltip } from './Tooltip';

interface TruncatedTextProps extends Omit<TypographyProps, 'children' | 'onPress' | 'numberOfLines'> {
  children: string;
}

/** A single line of text. If it is truncated, a press shows the whole text in a tooltip. */
export function TruncatedText({ children: text, align, ...rest }: TruncatedTextProps) {
  const [availableWidth, setAvailableWidth] = useState(0);
  const [measured, setMeasured] = useState({ text: '', width: 0 });
  const isMeasured = measured.text === text;
  const line = (
    <Typography
      {...rest}
      align={align}
      numberOfLines={1}
      onLayout={({ nativeEvent: { layout } }) => !isMeasured && setMeasured({ text, width: layout.width })}
    >
      {text}
    </Typography>
  );
  return (
    <View
      style={[stylesBase.container, !isMeasured && stylesBase.closed]}
      onLayout={({ nativeEvent }) => setAvailableWidth(nativeEvent.layout.width)}
    >
      {isMeasured ? (
        measured.width > availableWidth + 1 ? (
          <Tooltip color="dark" content={text}>
            {line}
          </Tooltip>
        ) : (
          line
        )
      ) : (
        // Rendered with unlimited width first, to measure the text.
        <View style={stylesBase.measure}>{line}</View>
      )}
    </View>
  );
}

const stylesBase = StyleSheet.create({
  container: { width: '100%' },
  closed: { overflow: 'hidden' },
  measure: { width: 2000, alignItems: 'flex-start', opacity: 0 },
});
