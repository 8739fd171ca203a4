import { useContext } from 'react';
import { Pressable, StyleSheet, View, type ViewProps } from 'react-native';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { SwiperContext } from './SwiperContext';

export interface SwiperPaginationProps extends ViewProps {
  dotsKind?: 'activeDotIsBigger' | 'sameSizeL';
}

/** By their distance from the active dot; those further away are the smallest. */
const sizes = [8, 8, 5];

/** One dot for each slide. */
export function SwiperPagination({ dotsKind = 'activeDotIsBigger', style, ...rest }: SwiperPaginationProps) {
  const { slidesCount, activeSlide, swipeTo } = useContext(SwiperContext);
  const themed = useStylesTheme(getStylesTheme);
  if (slidesCount < 2) return null;

  return (
    <View {...rest} style={[stylesBase.row, style]}>
      {Array.from({ length: slidesCount }, (_, index) => {
        const isActive = index === activeSlide;
        const size = dotsKind === 'activeDotIsBigger' ? (sizes[Math.abs(index - activeSlide)] ?? 2) : 8;
        return (
          <Pressable
            // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
            key={index}
            accessibilityRole="button"
            accessibilityLabel={`${index + 1} / ${slidesCount}`}
            aria-selected={isActive}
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

const stylesBase = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', alignSelf: 'center', marginTop: 4, zIndex: 1 },
  // Taller than its place. Narrow targets mustn't widen over their neighbours.
  target: {
    width: 16,
    height: 44,
    marginVertical: -10,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
});

const getStylesTheme = ({ letters }: Theme) => ({
  active: { backgroundColor: letters['brand-color-3-500'] },
  dot: { backgroundColor: letters['primary-1-200'] },
});
