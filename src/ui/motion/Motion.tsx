import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing, type ViewProps } from 'react-native';
import { useReducedMotion } from './useReducedMotion';

interface Look {
  opacity?: number;
  translateX?: number;
  translateY?: number;
  /** In degrees. */
  rotate?: number;
}

export interface MotionProps extends ViewProps {
  from: Look;
  to: Look;
  /** In milliseconds. */
  duration: number;
  /** Begins again without end, unless the player asked for less motion. */
  loop?: boolean;
  /** False leads back to the first look. */
  forward?: boolean;
  onEnd?: () => void;
}

/** Moves what it holds from one look to another at an even pace. */
export function Motion({ from, to, duration, loop = false, forward = true, onEnd, style, ...rest }: MotionProps) {
  const [progress] = useState(() => new Animated.Value(0));
  const still = useReducedMotion() && loop;
  const end = useEffectEvent(() => onEnd?.());

  useEffect(() => {
    if (still) return;
    const run = Animated.timing(progress, {
      toValue: forward ? 1 : 0,
      duration,
      easing: Easing.linear,
      useNativeDriver: true,
    });
    const motion = loop ? Animated.loop(run) : run;
    motion.start(({ finished }) => {
      if (finished) end();
    });
    return () => motion.stop();
  }, [progress, still, loop, forward, duration]);

  const between = (start: number, end: number, unit?: string) =>
    progress.interpolate({ inputRange: [0, 1], outputRange: unit ? [start + unit, end + unit] : [start, end] });
  return (
    <Animated.View
      {...rest}
      style={[
        style,
        {
          opacity: between(from.opacity ?? 1, to.opacity ?? 1),
          transform: [
            { translateX: between(from.translateX ?? 0, to.translateX ?? 0) },
            { translateY: between(from.translateY ?? 0, to.translateY ?? 0) },
            { rotate: between(from.rotate ?? 0, to.rotate ?? 0, 'deg') },
          ],
        },
      ]}
    />
  );
}
