import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Typography } from '@/ui/typography';

interface GamesSliderTitleProps {
  title: string;
  element?: ReactNode;
  isActive?: boolean;
}

/** A row's title in its side column, read from bottom to top. */
export function GamesSliderTitle({ title, element, isActive }: GamesSliderTitleProps) {
  return (
    <View style={stylesBase.line}>
      {element}
      <Typography
        kind={isActive ? 'brand-color-1-500' : 'primary-1-400'}
        strong
        transforms="uppercase"
        numberOfLines={1}
        style={stylesBase.title}
      >
        {title}
      </Typography>
    </View>
  );
}

const LENGTH = 216;
const HEIGHT = 36;

const stylesBase = StyleSheet.create({
  line: {
    position: 'absolute',
    // The line turns about its middle, which stays where the column's middle is.
    left: (HEIGHT - LENGTH) / 2,
    top: (LENGTH - HEIGHT) / 2,
    width: LENGTH,
    height: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 8,
    transform: [{ rotate: '-90deg' }],
  },
  title: { flexShrink: 1 },
});
