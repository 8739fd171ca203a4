import { type ReactNode, type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { DragArea, type DragAreaProps } from '@/ui/motion';
import { ANIMATION_TIME } from './slidePositions';

export interface TrackHandle {
  /** Moves the slides without an animation. In browsers, `isDrag` prevents a click at the end of the drag. */
  moveTo: (offset: number, options?: { isDrag: boolean }) => void;
  /** Animates the slides to an offset. `onEnd` isn't called if another movement interrupts it. */
  animateTo: (offset: number, onEnd: () => void) => void;
}

export interface TrackProps extends Omit<DragAreaProps, 'children' | 'ref'> {
  ref: Ref<TrackHandle>;
  /** Slides far from the current one are `false`, and aren't rendered. */
  slides: ReactNode[];
  width: number;
  height: number;
  loop: boolean;
  onAnimate: (offset: number) => void;
  /** Called when an arrow key selects the next or previous slide. Only in browsers. */
  onStep: (step: 1 | -1) => void;
  /** Called when the keyboard focus enters or leaves the slides. Only in browsers. */
  onPauseChange: (isPaused: boolean) => void;
}

export function Track({
  ref,
  slides,
  width,
  height,
  loop,
  onAnimate,
  onStep,
  onPauseChange,
  style,
  ...rest
}: TrackProps) {
  const [offset] = useState(() => new Animated.Value(0));
  const animation = useRef<Animated.CompositeAnimation>(undefined);
  const handleAnimate = useEffectEvent(onAnimate);

  useEffect(() => {
    const listener = offset.addListener(({ value }) => {
      if (animation.current) handleAnimate(value);
    });
    return () => offset.removeListener(listener);
  }, [offset]);

  useImperativeHandle(ref, () => {
    const stop = () => {
      animation.current?.stop();
      animation.current = undefined;
    };
    return {
      moveTo(next) {
        stop();
        offset.setValue(next);
      },
      animateTo(next, onEnd) {
        stop();
        const easing = Easing.out(Easing.cubic);
        const newAnimation = Animated.timing(offset, {
          toValue: next,
          duration: ANIMATION_TIME,
          easing,
          useNativeDriver: true,
        });
        animation.current = newAnimation;
        newAnimation.start(({ finished }) => {
          if (!finished || animation.current !== newAnimation) return;
          animation.current = undefined;
          onEnd();
        });
      },
    };
  }, [offset]);

  // The same as `getSlidePosition`, as an animated value.
  const getPosition = (index: number) => {
    const position = Animated.add(offset, index * width);
    return loop
      ? Animated.subtract(Animated.modulo(Animated.add(position, width), slides.length * width), width)
      : position;
  };
  return (
    <DragArea
      {...rest}
      // A press on moving slides could open the next one.
      onStartShouldSetResponderCapture={() => animation.current !== undefined}
      style={[stylesBase.frame, { width, height }, style]}
    >
      {slides.map(
        (slide, index) =>
          slide && (
            <Animated.View
              // biome-ignore lint/suspicious/noArrayIndexKey: slides have no ids
              key={index}
              // `minHeight` instead of `height`, so that a slide can grow and report its real height.
              style={[stylesBase.slide, { width, minHeight: height, transform: [{ translateX: getPosition(index) }] }]}
            >
              {slide}
            </Animated.View>
          ),
      )}
    </DragArea>
  );
}

const stylesBase = StyleSheet.create({
  frame: { overflow: 'hidden' },
  slide: { position: 'absolute', top: 0, left: 0 },
});
