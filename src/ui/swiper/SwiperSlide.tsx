import { useContext, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { SwiperContext } from './SwiperContext';

export interface SwiperSlideProps extends ViewProps {
  index: number;
  /** How long the slide stays, in milliseconds; without it, until the player swipes. */
  duration?: number;
}

export function SwiperSlide({ index, duration, style, ...rest }: SwiperSlideProps) {
  const { activeSlide, swipeToNext, setActiveSlideDuration } = useContext(SwiperContext);
  const isActive = index === activeSlide;
  const moveOn = useEffectEvent(swipeToNext);

  useEffect(() => {
    if (!isActive || !duration) return;
    setActiveSlideDuration(duration);
    const timer = setTimeout(() => moveOn(), duration);
    return () => clearTimeout(timer);
  }, [isActive, duration, setActiveSlideDuration]);

  return <View {...rest} style={[stylesBase.slide, style]} />;
}

const stylesBase = StyleSheet.create({
  slide: { flexDirection: 'row', height: '100%', alignItems: 'center', justifyContent: 'center' },
});
