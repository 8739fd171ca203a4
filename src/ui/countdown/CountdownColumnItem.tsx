/*
 * Draws one number of a countdown with its unit, below it or beside it in a row. The number's size
 * is derived from the label's size by a function that the countdown also uses to align its colons.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';
import type { ColorToken } from '@/ui/theme';
import { type TypeSize, Typography } from '@/ui/typography';

export interface CountdownColumnItemProps extends ViewProps {
  time: string;
  /**
   * An empty label isn't rendered and takes no space.
   */
  label?: string;
  size?: TypeSize;
  isDanger?: boolean;
  textColor?: ColorToken;
  /** Shows the label beside the number: "3d". */
  isRow?: boolean;
}

export function CountdownColumnItem({
  time,
  label = '',
  size = 'sm',
  isDanger,
  textColor,
  isRow,
  style,
  ...rest
}: CountdownColumnItemProps) {
  // In a row the label shares the number's colour, as "3d" reads as one text. In a column it keeps
  // `textColor` even if the number is red.
  const numberColor = isDanger ? 'error-500' : textColor;
  return (
    <View {...rest} style={[stylesBase.item, isRow && stylesBase.row, style]}>
      <Typography size={getNumberSize(size, isRow)} kind={numberColor} align="center" style={stylesBase.number}>
        {time}
      </Typography>
      {label !== '' && (
        <Typography size={isRow ? 'sm' : size} kind={isRow ? numberColor : textColor} align="center">
          {label}
        </Typography>
      )}
    </View>
  );
}

/**
 * 'sm' or no size gives 'xl', other sizes give '3xl', and a row has 'sm' whatever the label's
 * size.
 */
export function getNumberSize(labelSize: TypeSize = 'sm', isRow = false): TypeSize {
  if (isRow) return 'sm';
  return labelSize === 'sm' ? 'xl' : '3xl';
}

const stylesBase = StyleSheet.create({
  item: { alignItems: 'center' },
  row: { flexDirection: 'row' },
  // Digits of equal width, so that the layout doesn't move.
  number: { fontVariant: ['tabular-nums'] },
});
