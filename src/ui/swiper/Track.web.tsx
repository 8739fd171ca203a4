import { type KeyboardEvent, useEffect, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useLayoutEffectOn } from '@/core/useEffectOn';
import { DragArea } from '@/ui/motion';
import { ANIMATION_TIME, getSlidePosition } from './slidePositions';
import type { TrackProps } from './Track';

/** The CSS equivalent of `1 - (1 - progress) ** 3` in `animateTo`. */
const EASING = 'cubic-bezier(0.3333, 1, 0.6667, 1)';

const steps: Record<string, 1 | -1> = { ArrowRight: 1, ArrowLeft: -1 };

/** Like the version for phones (`Track.tsx`), but with the browser's animations: React Native's `Animated` is large. */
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
  const view = useRef<View>(null);
  const offset = useRef(0);
  /** Offset at the end of the running animation, or else the same as `offset`. */
  const finalOffset = useRef(0);
  const frame = useRef(0);
  const animations = useRef<Animation[]>([]);
  /** Whether the current press has dragged the slides, or began while they were moving. */
  const hasMoved = useRef(false);
  const renderedIndexes = slides.flatMap((slide, index) => (slide ? index : []));
  const getElements = () => [...(view.current as unknown as HTMLElement).children] as HTMLElement[];

  const getPosition = ({ dataset }: HTMLElement, atOffset: number) =>
    getSlidePosition(Number(dataset.index), { offset: atOffset, width, count: slides.length, loop });

  const positionSlides = (elements: HTMLElement[]) => {
    // Reads the width before any slide moves, since reading it afterwards would force a new layout.
    const { clientWidth } = view.current as unknown as HTMLElement;
    // The width is 0 in a window that is in the background.
    const visibleWidth = clientWidth || width;
    for (const slide of elements) {
      const left = getPosition(slide, finalOffset.current);
      slide.style.transform = `translateX(${left}px)`;
      /** Distance to the visible area. Negative if a part of the slide is visible. */
      const distance = Math.max(-left - width, left - visibleWidth);
      // A slide with less than one visible pixel counts as hidden, since offsets aren't whole numbers.
      const isHidden = distance > -1;
      // `inert` keeps the focus out of hidden slides, since the browser would scroll them into view.
      if (slide.inert !== isHidden) slide.inert = isHidden;
      // Only slides within one slide's width of the visible area are painted, which saves time in every frame.
      slide.style.visibility = distance < width ? '' : 'hidden';
    }
  };

  const jumpTo = (next: number) => {
    cancelAnimationFrame(frame.current);
    for (const animation of animations.current) animation.cancel();
    animations.current = [];
    offset.current = next;
    finalOffset.current = next;
    positionSlides(getElements());
  };

  /** Web Animations are faster than moving the slides in every frame. */
  const animateBy = (distance: number) => {
    const { clientWidth } = view.current as unknown as HTMLElement;
    /** Whether a slide that starts at `left` is visible at any time during the animation. */
    const isVisible = (left: number) =>
      Math.max(left, left + distance) > -width && Math.min(left, left + distance) < (clientWidth || width);
    finalOffset.current = offset.current + distance;
    for (const slide of getElements()) {
      // In a loop, slides that leave on one side return on the other. Only the visible movement is animated.
      const currentLeft = getPosition(slide, offset.current);
      const finalLeft = getPosition(slide, finalOffset.current);
      const start = [currentLeft, finalLeft - distance].find(isVisible);
      if (start === undefined) continue;
      slide.inert = false;
      slide.style.visibility = '';
      const transform = [`translateX(${start}px)`, `translateX(${start + distance}px)`];
      animations.current.push(
        slide.animate({ transform }, { duration: ANIMATION_TIME, easing: EASING, fill: 'forwards' }),
      );
    }
  };

  // During an animation, new slides appear at their final position.
  const positionNewSlides = () => positionSlides(getElements().filter(({ style }) => !style.transform));
  useLayoutEffectOn(positionNewSlides, renderedIndexes.join());
  useEffect(() => () => cancelAnimationFrame(frame.current), []);

  useImperativeHandle(ref, () => ({
    moveTo(next, { isDrag } = { isDrag: false }) {
      hasMoved.current ||= isDrag;
      jumpTo(next);
    },
    animateTo(next, onEnd) {
      const from = offset.current;
      // Stops a running animation at its current offset.
      jumpTo(from);
      animateBy(next - from);
      const start = performance.now();
      // Computes the current offset in each frame, since a drag may interrupt the animation and continue from there.
      const updateOffset = (now: number) => {
        const progress = Math.min(Math.max((now - start) / ANIMATION_TIME, 0), 1);
        offset.current = from + (next - from) * (1 - (1 - progress) ** 3);
        onAnimate(offset.current);
        if (progress < 1) {
          frame.current = requestAnimationFrame(updateOffset);
        } else {
          jumpTo(next);
          onEnd();
        }
      };
      frame.current = requestAnimationFrame(updateOffset);
    },
  }));

  // Cancels the click at the end of a mouse drag, so that it doesn't press the slide, and clicks on moving slides, which
  // could press the next one. Also cancels the browser's own dragging of links and pictures.
  useEffect(() => {
    const element = view.current as unknown as HTMLElement;
    const handlePointerDown = () => {
      hasMoved.current = animations.current.length > 0;
    };
    const cancelEvent = (event: Event) => {
      if (event.type === 'click' && !hasMoved.current) return;
      event.preventDefault();
      event.stopPropagation();
    };
    element.addEventListener('pointerdown', handlePointerDown, true);
    element.addEventListener('click', cancelEvent, true);
    element.addEventListener('dragstart', cancelEvent);
    return () => {
      element.removeEventListener('pointerdown', handlePointerDown, true);
      element.removeEventListener('click', cancelEvent, true);
      element.removeEventListener('dragstart', cancelEvent);
    };
  }, []);

  const keyboardProps = {
    // Only keyboard focus pauses the slides. The focus set by a tap would pause them for good.
    onFocus: () => onPauseChange(Boolean(document.activeElement?.matches(':focus-visible'))),
    onBlur: () => onPauseChange(false),
    onKeyDown(event: KeyboardEvent<HTMLElement>) {
      const step = steps[event.key];
      if (!step || event.target instanceof HTMLInputElement) return;
      // Moves the focus from the slide to the track, since the slide is about to be hidden.
      event.currentTarget.focus({ preventScroll: true });
      event.stopPropagation();
      onStep(step);
    },
  };
  return (
    <DragArea
      role="group"
      tabIndex={slides.length > 1 ? 0 : undefined}
      {...rest}
      {...keyboardProps}
      ref={view}
      style={[stylesBase.frame, { width, height }, style]}
    >
      {renderedIndexes.map((index) => (
        <View key={index} {...{ dataSet: { index } }} style={[stylesBase.slide, { width, height }]}>
          {slides[index]}
        </View>
      ))}
    </DragArea>
  );
}

const stylesBase = StyleSheet.create({
  // Leaves vertical scrolling and zooming to the browser.
  frame: { overflow: 'hidden', touchAction: 'pan-y pinch-zoom', userSelect: 'none' } as ViewStyle,
  // Promotes slides to their own layers, so that moving them needs no repaint.
  slide: { position: 'absolute', top: 0, left: 0, willChange: 'transform' } as ViewStyle,
});
