import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import type { MotionProps } from './Motion';
import { useReducedMotion } from './useReducedMotion';

const toKeyframe = ({ opacity = 1, translateX = 0, translateY = 0, rotate = 0 }: MotionProps['from']) => ({
  opacity,
  transform: `translate(${translateX}px, ${translateY}px) rotate(${rotate}deg)`,
});

export function Motion({ from, to, duration, loop = false, forward = true, onEnd, ...rest }: MotionProps) {
  const element = useRef<View>(null);
  // Reduced motion disables only loops, since other animations have to reach their final style.
  const isDisabled = useReducedMotion() && loop;
  const createAnimation = useEffectEvent(() =>
    (element.current as unknown as HTMLElement).animate([toKeyframe(from), toKeyframe(to)], {
      duration,
      iterations: loop ? Number.POSITIVE_INFINITY : 1,
      fill: 'both',
    }),
  );
  const handleEnd = useEffectEvent(() => onEnd?.());

  const animation = useRef<Animation>(undefined);
  useLayoutEffect(() => {
    if (isDisabled) return animation.current?.cancel();
    const isNew = !animation.current;
    animation.current ??= createAnimation();
    // A new animation is at its start, so it can't be played backwards.
    if (isNew && !forward) return animation.current.pause();
    animation.current.onfinish = () => handleEnd();
    animation.current.playbackRate = forward ? 1 : -1;
    animation.current.play();
  }, [isDisabled, forward]);

  // The browser keeps a loop or a paused animation for ever, and with it all elements of the page that was left.
  useEffect(() => () => animation.current?.cancel(), []);

  return <View ref={element} {...rest} />;
}
