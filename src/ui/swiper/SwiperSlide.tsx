import { type ReactElement, useContext, useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { useReducedMotion } from '@/ui/motion';
import { SwiperContext } from './SwiperContext';
import { GLIDE_TIME } from './slidePlaces';

export interface SwiperSlideProps extends ViewProps {
  index: number;
  /** How long the slide stays, in milliseconds; without it, until the player swipes. */
  duration?: number;
  leftArrow?: ReactElement;
  rightArrow?: ReactElement;
}

export function SwiperSlide({ index, duration, leftArrow, rightArrow, style, children, ...rest }: SwiperSlideProps) {
  const { activeSlide, swipeToNext, setActiveSlideDuration, isHeld } = useContext(SwiperContext);
  const isActive = index === activeSlide;
  const moveOn = useEffectEvent(swipeToNext);
  const timeLeft = useRef(0);
  const isStill = useReducedMotion();

  useEffect(() => {
    if (!isActive || !duration) return;
    setActiveSlideDuration(duration);
    timeLeft.current = duration;
  }, [isActive, duration, setActiveSlideDuration]);

  useEffect(() => {
    if (!isActive || !duration || isHeld || isStill) return;
    const start = Date.now();
    // The finger that has just let go may have sent the slides to another one: that move comes first.
    const timer = setTimeout(() => moveOn(), Math.max(timeLeft.current, 2 * GLIDE_TIME));
    return () => {
      clearTimeout(timer);
      timeLeft.current = Math.max(timeLeft.current - (Date.now() - start), 0);
    };
  }, [isActive, duration, isHeld, isStill]);

  return (
    <View {...rest} style={[stylesBase.slide, style]}>
      {leftArrow}
      {children}
      {rightArrow}
    </View>
  );
}

const stylesBase = StyleSheet.create({
  slide: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
});
