import { useEffectEvent, useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import type { MotionProps } from './Motion';
import { useReducedMotion } from './useReducedMotion';

const frame = ({ opacity = 1, translateX = 0, translateY = 0, rotate = 0 }: MotionProps['from']) => ({
  opacity,
  transform: `translate(${translateX}px, ${translateY}px) rotate(${rotate}deg)`,
});

/** Animates its content with the browser's Web Animations. */
export function Motion({ from, to, duration, loop = false, forward = true, onEnd, ...rest }: MotionProps) {
  const element = useRef<View>(null);
  const still = useReducedMotion() && loop;
  const begin = useEffectEvent(() =>
    (element.current as unknown as HTMLElement).animate([frame(from), frame(to)], {
      duration,
      iterations: loop ? Number.POSITIVE_INFINITY : 1,
      fill: 'both',
    }),
  );
  const end = useEffectEvent(() => onEnd?.());

  const motion = useRef<Animation>(undefined);
  useLayoutEffect(() => {
    if (still) return motion.current?.cancel();
    const isNew = !motion.current;
    motion.current ??= begin();
    // A new element is already in its first state.
    if (isNew && !forward) return motion.current.pause();
    motion.current.onfinish = () => end();
    motion.current.playbackRate = forward ? 1 : -1;
    motion.current.play();
  }, [still, forward]);

  return <View ref={element} {...rest} />;
}
