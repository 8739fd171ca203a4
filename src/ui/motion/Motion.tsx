import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing, type ViewProps } from 'react-native';
import { useReducedMotion } from './useReducedMotion';

interface MotionStyle {
  opacity?: number;
  translateX?: number;
  translateY?: number;
  /** In degrees. */
  rotate?: number;
}

export interface MotionProps extends ViewProps {
  from: MotionStyle;
  to: MotionStyle;
  /** In ms. */
  duration: number;
  loop?: boolean;
  /** False plays the animation backwards. */
  forward?: boolean;
  onEnd?: () => void;
}

/** Animates its content from one style to another. */
export function Motion({ from, to, duration, loop = false, forward = true, onEnd, style, ...rest }: MotionProps) {
  const [progress] = useState(() => new Animated.Value(0));
  // Reduced motion disables only loops, since other animations have to reach their final style.
  const isDisabled = useReducedMotion() && loop;
  const handleEnd = useEffectEvent(() => onEnd?.());

  useEffect(() => {
    if (isDisabled) return;
    const timing = Animated.timing(progress, {
      toValue: forward ? 1 : 0,
      duration,
      easing: Easing.linear,
      useNativeDriver: true,
    });
    const animation = loop ? Animated.loop(timing) : timing;
    animation.start(({ finished }) => {
      if (finished) handleEnd();
    });
    return () => animation.stop();
  }, [progress, isDisabled, loop, forward, duration]);

  const interpolate = (start: number, end: number, unit?: string) =>
    progress.interpolate({ inputRange: [0, 1], outputRange: unit ? [start + unit, end + unit] : [start, end] });
  return (
    <Animated.View
      {...rest}
      style={[
        style,
        {
          opacity: interpolate(from.opacity ?? 1, to.opacity ?? 1),
          transform: [
            { translateX: interpolate(from.translateX ?? 0, to.translateX ?? 0) },
            { translateY: interpolate(from.translateY ?? 0, to.translateY ?? 0) },
            { rotate: interpolate(from.rotate ?? 0, to.rotate ?? 0, 'deg') },
          ],
        },
      ]}
    />
  );
}
