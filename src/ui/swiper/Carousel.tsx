import { type ReactNode, type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import type { GestureResponderEvent, ViewProps } from 'react-native';
import { useLayoutOnChange } from '@/core/useOnChange';
import { type DragOptions, useReducedMotion } from '@/ui/motion';
import { modulo } from './slidePositions';
import { Track, type TrackHandle } from './Track';

export interface CarouselHandle {
  next: () => void;
  prev: () => void;
  scrollTo: (target: { index: number; animated?: boolean }) => void;
}

export interface CarouselProps extends Omit<ViewProps, 'children'> {
  ref?: Ref<CarouselHandle>;
  slides: ReactNode[];
  /** Width of a slide. If `style` is wider, the neighbouring slides are visible, too. */
  width: number;
  height: number;
  /** Continues with the first slide after the last one. */
  loop: boolean;
  /** Changes slides automatically, except while the player touches or focuses them. */
  autoPlay?: boolean;
  /** In ms. */
  autoPlayInterval: number;
  panGestureHandlerProps: DragOptions;
  isPaused: boolean;
  onPauseChange: (isPaused: boolean) => void;
  /** Called when a slide has reached its final position. */
  onSnapToItem: (index: number) => void;
  /**
   * Called with the offset on each movement. A drag beyond the ends repeats the last offset, as a negative number (or -0)
   * after the last slide.
   */
  onProgressChange?: (offset: number) => void;
}

/** Minimum speed at which a short swipe changes the slide, in points per ms. */
const SWIPE_SPEED = 0.3;

/** Slides in a row, changed by dragging, swiping, timer or method calls. */
export function Carousel({
  ref,
  slides,
  width,
  height,
  loop,
  autoPlay = false,
  autoPlayInterval,
  panGestureHandlerProps,
  isPaused,
  onPauseChange,
  onSnapToItem,
  onProgressChange,
  ...rest
}: CarouselProps) {
  const track = useRef<TrackHandle>(null);
  const offset = useRef(0);
  /** The current slide, or the target of a running animation. */
  const index = useRef(0);
  const dragStart = useRef<number>(undefined);
  const isStill = useReducedMotion();
  const last = Math.max(slides.length - 1, 0);

  const report = (next: number) => {
    offset.current = next;
    onProgressChange?.(next);
  };

  const finishMove = () => {
    offset.current = -index.current * width;
    track.current?.moveTo(offset.current);
    onSnapToItem(index.current);
  };

  /** Moves to a slide. In a loop, `place` may be beyond the ends. */
  const goTo = (place: number, animated = true) => {
    index.current = loop ? modulo(place, last + 1) : Math.max(0, Math.min(place, last));
    if (loop) {
      // Shifts the offset by whole rounds, which looks the same, so that the animation runs in the right direction.
      offset.current += (place - index.current) * width;
      track.current?.moveTo(offset.current);
    }
    const target = -index.current * width;
    if (target === offset.current || !animated || isStill) finishMove();
    else track.current?.animateTo(target, finishMove);
  };
  const next = () => goTo(index.current + 1);
  const prev = () => goTo(index.current - 1);

  useImperativeHandle(ref, () => ({
    next,
    prev,
    scrollTo({ index: place, animated }) {
      const round = last + 1;
      const forward = modulo(place - index.current, round);
      // In a loop, takes the shorter direction.
      goTo(loop ? index.current + (forward > round / 2 ? forward - round : forward) : place, animated);
    },
  }));

  // After a change of size or number, keeps the current slide if it still exists.
  const keepSlide = () => {
    index.current = Math.min(index.current, last);
    finishMove();
  };
  useLayoutOnChange(keepSlide, width, last);

  const showNext = useEffectEvent(next);
  useEffect(() => {
    if (!autoPlay || isStill || isPaused || last === 0) return;
    const timer = setInterval(() => showNext(), autoPlayInterval);
    return () => clearInterval(timer);
  }, [autoPlay, autoPlayInterval, isStill, isPaused, last]);

  const drag = {
    options: panGestureHandlerProps,
    onStart() {
      dragStart.current = offset.current;
      onPauseChange(true);
    },
    onMove(distance: number) {
      const target = (dragStart.current ?? 0) + distance;
      const limited = loop ? target : Math.min(0, Math.max(target, -last * width));
      track.current?.moveTo(limited, true);
      report(limited);
    },
    onEnd(speed: number) {
      dragStart.current = undefined;
      onPauseChange(false);
      const swipeOffset = Math.abs(speed) > SWIPE_SPEED ? Math.sign(speed) / 2 : 0;
      goTo(Math.round(-offset.current / width - swipeOffset));
    },
  };

  const release = ({ nativeEvent }: GestureResponderEvent) => {
    // After a drag, `onEnd` does this.
    if (dragStart.current === undefined && !nativeEvent.touches.length) onPauseChange(false);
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
      onAnimate={report}
      onPauseChange={onPauseChange}
      onStep={(by) => (by > 0 ? next() : prev())}
      onTouchStart={() => onPauseChange(true)}
      onTouchEnd={release}
      onTouchCancel={release}
    />
  );
}
