import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Typography } from '@/ui/typography';
import { SIDE_WIDTH } from './rowLayouts';

interface GamesSliderTitleProps {
  title: string;
  element?: ReactNode;
  isActive?: boolean;
  /** Height of the row, which is the length of the rotated title. */
  length: number;
}

/** Rotated title beside a row, to be read from bottom to top. */
export function GamesSliderTitle({ title, element, isActive, length }: GamesSliderTitleProps) {
  return (
    <View
      style={[
        stylesBase.line,
        // The line rotates around its centre. These offsets place the centre in the middle of the column.
        { width: length, left: (SIDE_WIDTH - length) / 2, top: (length - SIDE_WIDTH) / 2 },
      ]}
    >
      {element}
      <Typography
        kind={isActive ? 'brand-color-1-500' : 'primary-1-400'}
        strong
        transforms="uppercase"
        // Two lines fit into the column.
        lineHeight="sm"
        numberOfLines={2}
        adjustsFontSizeToFit
        style={stylesBase.title}
      >
        {title}
      </Typography>
    </View>
  );
}

const stylesBase = StyleSheet.create({
  line: {
    position: 'absolute',
    height: SIDE_WIDTH,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 4,
    transform: [{ rotate: '-90deg' }],
  },
  title: { flexShrink: 1 },
});
