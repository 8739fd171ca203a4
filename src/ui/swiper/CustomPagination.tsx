import { useContext, useLayoutEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { currentState } from '@/platform/buttonState';
import { Motion, useReducedMotion } from '@/ui/motion';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { DEFAULT_DURATION, SwiperContext } from './SwiperContext';

/** A segment for each slide. The active one fills up during the slide's display time. */
export function CustomPagination({ width }: { width: number }) {
  const { slidesCount, activeSlide, swipeTo } = useContext(SwiperContext);
  const themed = useStylesTheme(getStylesTheme);
  const isStill = useReducedMotion();
  const filled = isStill ? activeSlide + 1 : activeSlide;

  return (
    <View style={[stylesBase.row, { width }]}>
      {Array.from({ length: slidesCount }, (_, index) => (
        <Pressable
          // biome-ignore lint/suspicious/noArrayIndexKey: segments have no ids
          key={index}
          accessibilityRole="button"
          accessibilityLabel={`${index + 1} / ${slidesCount}`}
          {...currentState(index === activeSlide)}
          style={stylesBase.target}
          onPress={() => swipeTo(index)}
        >
          <View style={[stylesBase.segment, themed.segment]}>
            {index < filled && <View style={[stylesBase.fill, themed.fill]} />}
            {index === activeSlide && !isStill && <AnimatedFill distance={width / slidesCount} />}
          </View>
        </Pressable>
      ))}
    </View>
  );
}

/** Fills the segment from the left. Pauses together with the slides. */
function AnimatedFill({ distance }: { distance: number }) {
  const { activeSlideDuration, isPaused } = useContext(SwiperContext);
  const themed = useStylesTheme(getStylesTheme);
  const duration = activeSlideDuration || DEFAULT_DURATION;
  const [timeSpent, setTimeSpent] = useState(0);

  useLayoutEffect(() => {
    if (isPaused) return;
    const start = Date.now();
    return () => setTimeSpent((previous) => previous + Date.now() - start);
  }, [isPaused]);

  const timeLeft = Math.max(duration - timeSpent, 0);
  const translateX = (-distance * timeLeft) / duration;
  const style = [stylesBase.fill, themed.fill];
  return isPaused ? (
    <View style={[style, { transform: [{ translateX }] }]} />
  ) : (
    <Motion
      key={`${distance} ${duration} ${timeSpent}`}
      from={{ translateX }}
      to={{ translateX: 0 }}
      duration={timeLeft}
      style={style}
    />
  );
}

const stylesBase = StyleSheet.create({
  row: { flexDirection: 'row', gap: 4, paddingHorizontal: 8, zIndex: 1 },
  // The touch area is higher than its layout and overlaps the slides.
  target: { flex: 1, height: 44, marginVertical: -16, justifyContent: 'center', overflow: 'hidden' },
  segment: { height: 4, borderRadius: 2, overflow: 'hidden' },
  fill: { height: 4, borderRadius: 2 },
});

const getStylesTheme = ({ colors }: Theme) => ({
  segment: { backgroundColor: colors['primary-1-200'] },
  fill: { backgroundColor: colors['brand-color-1-500'] },
});
