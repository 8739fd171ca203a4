import { type ReactElement, useContext, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { useReducedMotion } from '@/ui/motion';
import { SlideSeenContext, SwiperContext } from './SwiperContext';
import { ANIMATION_TIME } from './slidePositions';

export interface SwiperSlideProps extends ViewProps {
  index: number;
  /** Display time in ms. */
  duration?: number;
  leftArrow?: ReactElement;
  rightArrow?: ReactElement;
}

export function SwiperSlide({ index, duration, leftArrow, rightArrow, style, children, ...rest }: SwiperSlideProps) {
  const { activeSlide, swipeToNext, setActiveSlideDuration, isPaused } = useContext(SwiperContext);
  const isActive = index === activeSlide;
  const [isSeen, setSeen] = useState(isActive);
  if (isActive && !isSeen) setSeen(true);
  const showNext = useEffectEvent(swipeToNext);
  /** Rest of the display time after a pause, in ms. */
  const timeLeft = useRef(0);
  const isMotionReduced = useReducedMotion();

  useEffect(() => {
    if (!isActive || !duration) return;
    setActiveSlideDuration(duration);
    timeLeft.current = duration;
  }, [isActive, duration, setActiveSlideDuration]);

  useEffect(() => {
    if (!isActive || !duration || isPaused || isMotionReduced) return;
    const start = Date.now();
    // The player may have swiped to the next slide, which is still moving into place: a shorter timer would skip it.
    const timer = setTimeout(() => showNext(), Math.max(timeLeft.current, 2 * ANIMATION_TIME));
    return () => {
      clearTimeout(timer);
      timeLeft.current = Math.max(timeLeft.current - (Date.now() - start), 0);
    };
  }, [isActive, duration, isPaused, isMotionReduced]);

  return (
    <View {...rest} style={[stylesBase.slide, style]}>
      {leftArrow}
      <SlideSeenContext value={isSeen}>{children}</SlideSeenContext>
      {rightArrow}
    </View>
  );
}

const stylesBase = StyleSheet.create({
  slide: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
});
