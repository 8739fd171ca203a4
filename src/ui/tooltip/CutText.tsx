import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Typography, type TypographyProps } from '@/ui/typography';
import { Tooltip } from './Tooltip';

interface CutTextProps extends Omit<TypographyProps, 'children' | 'onPress' | 'numberOfLines'> {
  children: string;
}

/** One line. Where it doesn't fit it is cut off, and a press shows all of it. */
export function CutText({ children: text, align, ...rest }: CutTextProps) {
  const [room, setRoom] = useState(0);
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
      style={[stylesBase.room, !isMeasured && stylesBase.closed]}
      onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)}
    >
      {isMeasured ? (
        measured.width > room + 1 ? (
          <Tooltip color="dark" content={text}>
            {line}
          </Tooltip>
        ) : (
          line
        )
      ) : (
        // For a moment the text has all the room that it can want.
        <View style={stylesBase.measure}>{line}</View>
      )}
    </View>
  );
}

const stylesBase = StyleSheet.create({
  room: { width: '100%' },
  closed: { overflow: 'hidden' },
  measure: { width: 2000, alignItems: 'flex-start', opacity: 0 },
});
