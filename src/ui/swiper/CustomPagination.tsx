import { useContext, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useLayoutEffectOn } from '@/core/useEffectOn';
import { ariaCurrent } from '@/platform/buttonState';
import { Motion, useReducedMotion } from '@/ui/motion';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { DEFAULT_DURATION, SwiperContext } from './SwiperContext';

/** A bar with a segment for each slide. The active segment fills up during the slide's display time. */
export function CustomPagination({ width }: { width: number }) {
  const { slidesCount, activeSlide, swipeTo } = useContext(SwiperContext);
  const themed = useStylesTheme(getStylesTheme);
  const isMotionReduced = useReducedMotion();
  const filledCount = isMotionReduced ? activeSlide + 1 : activeSlide;

  return (
    <View style={[stylesBase.row, { width }]}>
      {Array.from({ length: slidesCount }, (_, index) => (
        <Pressable
          // biome-ignore lint/suspicious/noArrayIndexKey: segments have no ids
          key={index}
          accessibilityRole="button"
          accessibilityLabel={`${index + 1} / ${slidesCount}`}
          {...ariaCurrent(index === activeSlide)}
          style={stylesBase.target}
          onPress={() => swipeTo(index)}
        >
          <View style={[stylesBase.segment, themed.segment]}>
            {index < filledCount && <View style={[stylesBase.fill, themed.fill]} />}
            {index === activeSlide && !isMotionReduced && <AnimatedFill width={width / slidesCount} />}
          </View>
        </Pressable>
      ))}
    </View>
  );
}

function AnimatedFill({ width }: { width: number }) {
  const { activeSlideDuration, isPaused } = useContext(SwiperContext);
  const themed = useStylesTheme(getStylesTheme);
  const duration = activeSlideDuration || DEFAULT_DURATION;
  const [timeSpent, setTimeSpent] = useState(0);

  const measureTime = () => {
    if (isPaused) return;
    const start = Date.now();
    return () => setTimeSpent((previous) => previous + Date.now() - start);
  };
  // Adds up the time before each pause or change of width.
  useLayoutEffectOn(measureTime, isPaused, width);

  const timeLeft = Math.max(duration - timeSpent, 0);
  const translateX = (-width * timeLeft) / duration;
  const style = [stylesBase.fill, themed.fill];
  return isPaused ? (
    <View style={[style, { transform: [{ translateX }] }]} />
  ) : (
    <Motion
      // In a browser, a running animation keeps its old start, so a change of these values starts a new one.
      key={`${width} ${duration} ${timeSpent}`}
      from={{ translateX }}
      to={{ translateX: 0 }}
      duration={timeLeft}
      style={style}
    />
  );
}

const stylesBase = StyleSheet.create({
  row: { flexDirection: 'row', gap: 4, paddingHorizontal: 8, zIndex: 1 },
  // The negative margin keeps the bar thin: the touch area overlaps the slides.
  target: { flex: 1, height: 44, marginVertical: -16, justifyContent: 'center', overflow: 'hidden' },
  segment: { height: 4, borderRadius: 2, overflow: 'hidden' },
  fill: { height: 4, borderRadius: 2 },
});

const getStylesTheme = ({ colors }: Theme) => ({
  segment: { backgroundColor: colors['primary-1-200'] },
  fill: { backgroundColor: colors['brand-color-1-500'] },
});
