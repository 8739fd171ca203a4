import { type ReactNode, type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { DragArea, type DragAreaProps } from '@/ui/motion';
import { GLIDE_TIME } from './slidePlaces';

export interface TrackHandle {
  /** Puts the slides at once where they belong at this offset; `byHand` during a drag. */
  moveTo: (offset: number, byHand?: boolean) => void;
  /** Lets them glide there. A later move takes over, and then this one has no end. */
  glideTo: (offset: number, onEnd: () => void) => void;
}

export interface TrackProps extends Omit<DragAreaProps, 'children' | 'ref'> {
  ref: Ref<TrackHandle>;
  slides: ReactNode[];
  width: number;
  height: number;
  loop: boolean;
  /** Told of each step of a glide. */
  onGlide: (offset: number) => void;
  /** The keyboard asks for the slide beside this one. */
  onStep: (step: 1 | -1) => void;
  /** The keyboard's focus comes to the slides, or leaves them. */
  onHold: (isHeld: boolean) => void;
}

/** The slides side by side, moved by the phone's own animations. */
export function Track({ ref, slides, width, height, loop, onGlide, onStep, onHold, style, ...rest }: TrackProps) {
  const [offset] = useState(() => new Animated.Value(0));
  const glide = useRef<Animated.CompositeAnimation>(undefined);
  const report = useEffectEvent(onGlide);

  useEffect(() => {
    const listener = offset.addListener(({ value }) => {
      if (glide.current) report(value);
    });
    return () => offset.removeListener(listener);
  }, [offset]);

  useImperativeHandle(ref, () => {
    const stop = () => {
      const running = glide.current;
      glide.current = undefined;
      running?.stop();
    };
    return {
      moveTo(next) {
        stop();
        offset.setValue(next);
      },
      glideTo(next, onEnd) {
        stop();
        const easing = Easing.out(Easing.cubic);
        const begun = Animated.timing(offset, { toValue: next, duration: GLIDE_TIME, easing, useNativeDriver: true });
        glide.current = begun;
        begun.start(({ finished }) => {
          if (!finished || glide.current !== begun) return;
          glide.current = undefined;
          onEnd();
        });
      },
    };
  }, [offset]);

  // As `placeOf`, in the terms of the phone's animations.
  const placeOf = (index: number) => {
    const place = Animated.add(offset, index * width);
    return loop ? Animated.subtract(Animated.modulo(Animated.add(place, width), slides.length * width), width) : place;
  };
  return (
    <DragArea {...rest} style={[stylesBase.frame, { width, height }, style]}>
      {slides.map((slide, index) => (
        <Animated.View
          // Not `height`: a phone measures a text within the height that there is, and the slide says how high it gets.
          // biome-ignore lint/suspicious/noArrayIndexKey: a slide's place is what the swiper knows it by
          key={index}
          style={[stylesBase.slide, { width, minHeight: height, transform: [{ translateX: placeOf(index) }] }]}
        >
          {slide}
        </Animated.View>
      ))}
    </DragArea>
  );
}

const stylesBase = StyleSheet.create({
  frame: { overflow: 'hidden' },
  slide: { position: 'absolute', top: 0, left: 0 },
});
