import { type ReactNode, type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import type { GestureResponderEvent, ViewProps } from 'react-native';
import { useLayoutOnChange } from '@/core/useOnChange';
import { type DragOptions, useReducedMotion } from '@/ui/motion';
import { modulo } from './slidePlaces';
import { Track, type TrackHandle } from './Track';

export interface CarouselHandle {
  next: () => void;
  prev: () => void;
  scrollTo: (target: { index: number; animated?: boolean }) => void;
}

export interface CarouselProps extends Omit<ViewProps, 'children'> {
  ref?: Ref<CarouselHandle>;
  slides: ReactNode[];
  /** Of every slide. A wider `style` also shows the slides beside it. */
  width: number;
  height: number;
  /** The last slide is followed by the first. */
  loop: boolean;
  /** Moves on by itself while neither a finger nor the keyboard's focus holds it. */
  autoPlay?: boolean;
  /** In milliseconds. */
  autoPlayInterval: number;
  panGestureHandlerProps: DragOptions;
  isHeld: boolean;
  onHold: (isHeld: boolean) => void;
  /** A slide has come to rest. */
  onSnapToItem: (index: number) => void;
  /**
   * Told the offset at each move. A drag beyond an end repeats the same one: negative, or negative zero, behind the last
   * slide.
   */
  onProgressChange?: (offset: number) => void;
}

/** A finger that moves faster than this, in points a millisecond, throws the slide over. */
const THROW_SPEED = 0.3;

/** Slides of equal width in a row, which is dragged, thrown or told to move. */
export function Carousel({
  ref,
  slides,
  width,
  height,
  loop,
  autoPlay = false,
  autoPlayInterval,
  panGestureHandlerProps,
  isHeld,
  onHold,
  onSnapToItem,
  onProgressChange,
  ...rest
}: CarouselProps) {
  const track = useRef<TrackHandle>(null);
  const offset = useRef(0);
  /** The slide that shows or is on its way. */
  const index = useRef(0);
  const dragStart = useRef<number>(undefined);
  const isStill = useReducedMotion();
  const last = Math.max(slides.length - 1, 0);

  const report = (next: number) => {
    offset.current = next;
    onProgressChange?.(next);
  };

  const settle = () => {
    offset.current = -index.current * width;
    track.current?.moveTo(offset.current);
    onSnapToItem(index.current);
  };

  /** In a loop the place may lie beyond the ends. */
  const goTo = (place: number, animated = true) => {
    index.current = loop ? modulo(place, last + 1) : Math.max(0, Math.min(place, last));
    if (loop) {
      // A whole round further everything looks the same, and from there the slide is reached in the right direction.
      offset.current += (place - index.current) * width;
      track.current?.moveTo(offset.current);
    }
    const target = -index.current * width;
    if (target === offset.current || !animated || isStill) settle();
    else track.current?.glideTo(target, settle);
  };
  const next = () => goTo(index.current + 1);
  const prev = () => goTo(index.current - 1);

  useImperativeHandle(ref, () => ({
    next,
    prev,
    scrollTo({ index: place, animated }) {
      const round = last + 1;
      const forward = modulo(place - index.current, round);
      // In a loop the shorter way round.
      goTo(loop ? index.current + (forward > round / 2 ? forward - round : forward) : place, animated);
    },
  }));

  // In other sizes and among fewer slides the one that shows stays, if it is still there.
  const stay = () => {
    index.current = Math.min(index.current, last);
    settle();
  };
  useLayoutOnChange(stay, width, last);

  const moveOn = useEffectEvent(next);
  useEffect(() => {
    if (!autoPlay || isStill || isHeld || last === 0) return;
    const timer = setInterval(() => moveOn(), autoPlayInterval);
    return () => clearInterval(timer);
  }, [autoPlay, autoPlayInterval, isStill, isHeld, last]);

  const drag = {
    options: panGestureHandlerProps,
    onStart() {
      dragStart.current = offset.current;
      onHold(true);
    },
    onMove(distance: number) {
      const wanted = (dragStart.current ?? 0) + distance;
      const reached = loop ? wanted : Math.min(0, Math.max(wanted, -last * width));
      track.current?.moveTo(reached, true);
      report(reached);
    },
    onEnd(speed: number) {
      dragStart.current = undefined;
      onHold(false);
      const throwBy = Math.abs(speed) > THROW_SPEED ? Math.sign(speed) / 2 : 0;
      goTo(Math.round(-offset.current / width - throwBy));
    },
  };

  const letGo = ({ nativeEvent }: GestureResponderEvent) => {
    // A drag tells its end by itself, with the finger's speed.
    if (dragStart.current === undefined && !nativeEvent.touches.length) onHold(false);
  };
  return (
    <Track
      {...rest}
      {...drag}
      ref={track}
      slides={slides}
      width={width}
      height={height}
      loop={loop}
      onGlide={report}
      onHold={onHold}
      onStep={(by) => (by > 0 ? next() : prev())}
      onTouchStart={() => onHold(true)}
      onTouchEnd={letGo}
      onTouchCancel={letGo}
    />
  );
}
