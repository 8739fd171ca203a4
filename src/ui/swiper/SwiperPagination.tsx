import { useContext } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View, type ViewProps } from 'react-native';
import { ariaCurrent } from '@/platform/buttonState';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { SwiperContext } from './SwiperContext';

export interface SwiperPaginationProps extends ViewProps {
  dotsKind?: 'activeDotIsBigger' | 'sameSizeL';
}

/** Dot sizes by distance from the active dot. */
const sizes = [8, 8, 5];
const SMALL_SIZE = 2;

/** A dot for each slide. If there isn't enough space for all, only the dots around the active one are shown. */
export function SwiperPagination({ dotsKind = 'activeDotIsBigger', style, ...rest }: SwiperPaginationProps) {
  const { slidesCount, activeSlide, swipeTo } = useContext(SwiperContext);
  const themed = useStylesTheme(getStylesTheme);
  const { width } = useWindowDimensions();
  if (slidesCount < 2) return null;

  // Leaves the space of one dot free on each side.
  const count = Math.min(slidesCount, Math.floor(width / DOT_WIDTH) - 2);
  const first = Math.min(Math.max(activeSlide - Math.floor(count / 2), 0), slidesCount - count);

  return (
    <View {...rest} style={[stylesBase.row, style]}>
      {Array.from({ length: count }, (_, place) => {
        const index = first + place;
        const isActive = index === activeSlide;
        const size = dotsKind === 'activeDotIsBigger' ? (sizes[Math.abs(index - activeSlide)] ?? SMALL_SIZE) : 8;
        return (
          <Pressable
            key={index}
            accessibilityRole="button"
            accessibilityLabel={`${index + 1} / ${slidesCount}`}
            {...ariaCurrent(isActive)}
            style={stylesBase.target}
            onPress={() => swipeTo(index)}
          >
            <View
              testID="dot"
              style={[isActive ? themed.active : themed.dot, { width: size, height: size, borderRadius: size / 2 }]}
            />
          </Pressable>
        );
      })}
    </View>
  );
}

const DOT_WIDTH = 16;

const stylesBase = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', alignSelf: 'center', marginTop: 4, zIndex: 1 },
  // `pageStyles.web.ts` widens small touch areas. `overflow` keeps them from covering the neighbouring dots.
  target: {
    width: DOT_WIDTH,
    height: 44,
    marginVertical: -10,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
});

const getStylesTheme = ({ textColors }: Theme) => ({
  active: { backgroundColor: textColors['brand-color-3-500'] },
  dot: { backgroundColor: textColors['primary-1-200'] },
});
