import { useContext } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Motion } from '@/ui/motion';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { SwiperContext } from './SwiperContext';

const DEFAULT_DURATION = 5000;

/** One segment a slide; the active one fills up while its slide stays. */
export function CustomPagination({ width }: { width: number }) {
  const { slidesCount, activeSlide, swipeTo } = useContext(SwiperContext);
  const themed = useStylesTheme(getStylesTheme);

  return (
    <View style={[stylesBase.row, { width }]}>
      {Array.from({ length: slidesCount }, (_, index) => (
        <Pressable
          // biome-ignore lint/suspicious/noArrayIndexKey: a segment is its place
          key={index}
          accessibilityRole="button"
          accessibilityLabel={`${index + 1} / ${slidesCount}`}
          hitSlop={12}
          style={[stylesBase.segment, themed.segment]}
          onPress={() => swipeTo(index)}
        >
          {index < activeSlide && <View style={[stylesBase.fill, themed.fill]} />}
          {index === activeSlide && <RunningFill distance={width / slidesCount} />}
        </Pressable>
      ))}
    </View>
  );
}

function RunningFill({ distance }: { distance: number }) {
  const { activeSlideDuration } = useContext(SwiperContext);
  const themed = useStylesTheme(getStylesTheme);
  const duration = activeSlideDuration || DEFAULT_DURATION;
  return (
    <Motion
      key={`${distance} ${duration}`}
      from={{ translateX: -distance }}
      to={{ translateX: 0 }}
      duration={duration}
      style={[stylesBase.fill, themed.fill]}
    />
  );
}

const stylesBase = StyleSheet.create({
  row: { flexDirection: 'row', gap: 4, paddingHorizontal: 8, paddingTop: 8 },
  segment: { flex: 1, height: 4, borderRadius: 2, overflow: 'hidden' },
  fill: { height: 4, borderRadius: 2 },
});

const getStylesTheme = ({ colors }: Theme) => ({
  segment: { backgroundColor: colors['primary-1-200'] },
  fill: { backgroundColor: colors['brand-color-1-500'] },
});
