import {
  type ReactNode,
  type Ref,
  startTransition,
  useDeferredValue,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { type GestureResponderEvent, useWindowDimensions, type ViewProps } from 'react-native';
import { useLayoutEffectOn } from '@/core/useEffectOn';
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
  startIndex?: number;
  /** Width of a slide. */
  width: number;
  height: number;
  loop: boolean;
  autoPlay?: boolean;
  /** In ms. */
  autoPlayInterval: number;
  panGestureHandlerProps: DragOptions;
  isPaused: boolean;
  /** Called when the player starts or stops touching or focusing the slides. */
  onPauseChange: (isPaused: boolean) => void;
  /** Called when a slide has reached its final position. */
  onSnapToItem: (index: number) => void;
  /** Called with the offset during drags and animations: 0 for the first slide, `-width` for the second. */
  onProgressChange?: (offset: number) => void;
}

/** Minimum speed at which a short swipe changes the slide, in points per ms. */
const SWIPE_SPEED = 0.3;

/** Slides up to this number of screens away are rendered, so that swipes show no gaps. */
const RENDERED_SCREENS = 3;

export function Carousel({
  ref,
  slides,
  startIndex = 0,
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
  const index = useRef(startIndex);
  const dragStart = useRef<number>(undefined);
  const isMotionReduced = useReducedMotion();
  const lastIndex = Math.max(slides.length - 1, 0);

  /** The same as `index`, for choosing the rendered slides. */
  const [renderedIndex, setRenderedIndex] = useState(startIndex);
  // The first render contains only the slides next to the visible ones.
  const renderedScreens = useDeferredValue(RENDERED_SCREENS, 1);
  const renderedDistance = renderedScreens * Math.max(1, Math.round(useWindowDimensions().width / width));
  const isRendered = (slide: number) => {
    const distance = Math.abs(slide - Math.min(renderedIndex, lastIndex));
    return Math.min(distance, loop ? slides.length - distance : distance) <= renderedDistance;
  };

  const handleProgress = (newOffset: number) => {
    offset.current = newOffset;
    onProgressChange?.(newOffset);
  };

  const finishMove = () => {
    offset.current = -index.current * width;
    track.current?.moveTo(offset.current);
    onSnapToItem(index.current);
  };

  /** In a loop, `target` may be beyond the ends: -1 leads from the first slide back to the last one. */
  const goTo = (target: number, animated = true) => {
    index.current = loop ? modulo(target, lastIndex + 1) : Math.max(0, Math.min(target, lastIndex));
    startTransition(() => setRenderedIndex(index.current));
    if (loop) {
      // Beyond an end, an invisible shift by the width of all slides lets the animation go on in the same direction.
      offset.current += (target - index.current) * width;
      track.current?.moveTo(offset.current);
    }
    const targetOffset = -index.current * width;
    if (targetOffset === offset.current || !animated || isMotionReduced) finishMove();
    else track.current?.animateTo(targetOffset, finishMove);
  };
  const next = () => goTo(index.current + 1);
  const prev = () => goTo(index.current - 1);

  useImperativeHandle(ref, () => ({
    next,
    prev,
    scrollTo({ index: target, animated }) {
      if (!loop) return goTo(target, animated);
      const slidesForward = modulo(target - index.current, slides.length);
      const isBackShorter = slidesForward > slides.length / 2;
      goTo(index.current + (isBackShorter ? slidesForward - slides.length : slidesForward), animated);
    },
  }));

  // Stays at the current slide when the width or the number of slides changes.
  useLayoutEffectOn(
    () => {
      index.current = Math.min(index.current, lastIndex);
      finishMove();
    },
    width,
    lastIndex,
  );

  const showNext = useEffectEvent(next);
  useEffect(() => {
    if (!autoPlay || isMotionReduced || isPaused || lastIndex === 0) return;
    const timer = setInterval(() => showNext(), autoPlayInterval);
    return () => clearInterval(timer);
  }, [autoPlay, autoPlayInterval, isMotionReduced, isPaused, lastIndex]);

  const drag = {
    options: panGestureHandlerProps,
    onStart() {
      dragStart.current = offset.current;
      // Touches have paused already, but a mouse causes no touch events.
      onPauseChange(true);
    },
    onMove(distance: number) {
      const dragged = (dragStart.current ?? 0) + distance;
      // With a single slide, a drag to the left gives -0, and one to the right 0. A surrounding carousel needs the sign.
      const newOffset = loop ? dragged : Math.min(0, Math.max(dragged, -lastIndex * width));
      track.current?.moveTo(newOffset, { isDrag: true });
      handleProgress(newOffset);
    },
    onEnd(speed: number) {
      dragStart.current = undefined;
      onPauseChange(false);
      // A drag over half the width of a slide changes the slide. A fast swipe adds half a width.
      const swipe = Math.abs(speed) > SWIPE_SPEED ? Math.sign(speed) / 2 : 0;
      goTo(Math.round(-offset.current / width - swipe));
    },
  };

  const handleTouchEnd = ({ nativeEvent }: GestureResponderEvent) => {
    // A drag ends its pause in `onEnd`.
    const isDragging = dragStart.current !== undefined;
    if (!isDragging && !nativeEvent.touches.length) onPauseChange(false);
  };
  return (
    <Track
      {...rest}
      {...drag}
      ref={track}
      slides={slides.map((slide, position) => isRendered(position) && slide)}
      width={width}
      height={height}
      loop={loop}
      onAnimate={handleProgress}
      onPauseChange={onPauseChange}
      onStep={(by) => (by > 0 ? next() : prev())}
      onTouchStart={() => onPauseChange(true)}
      onTouchEnd={handleTouchEnd}
      onTouchCancel={handleTouchEnd}
    />
  );
}
