import { type KeyboardEvent, useEffect, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useLayoutOnChange } from '@/core/useOnChange';
import { DragArea } from '@/ui/motion';
import { ANIMATION_TIME, getSlidePosition } from './slidePositions';
import type { TrackProps } from './Track';

/** The same curve as `1 - (1 - progress) ** 3` below. */
const EASING = 'cubic-bezier(0.3333, 1, 0.6667, 1)';

const steps: Record<string, 1 | -1> = { ArrowRight: 1, ArrowLeft: -1 };

/** The slides side by side, moved with the browser's own animations instead of React Native's large library. */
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
  const frame = useRef(0);
  const animations = useRef<Animation[]>([]);
  const wasDragged = useRef(false);

  const positionSlides = (next: number) => {
    offset.current = next;
    // Read before any slide moves, since reading it afterwards would force a new layout.
    const { children, clientWidth } = view.current as unknown as HTMLElement;
    // The width is 0 in a window that is in the background.
    const visibleWidth = clientWidth || width;
    for (const [index, slide] of ([...children] as HTMLElement[]).entries()) {
      const left = getSlidePosition(index, { offset: next, width, count: slides.length, loop });
      slide.style.transform = `translateX(${left}px)`;
      // Hidden slides are inert: the browser would scroll them into view when they get the keyboard focus.
      const distance = Math.max(-left - width, left - visibleWidth);
      const isHidden = distance > -1;
      if (slide.inert !== isHidden) slide.inert = isHidden;
      // The nearest hidden slides stay painted. Those further away aren't composited, which saves time in every frame.
      slide.style.visibility = distance < width ? '' : 'hidden';
    }
  };

  /** Stops the animation and moves the slides to an offset. */
  const jumpTo = (next: number) => {
    cancelAnimationFrame(frame.current);
    for (const animation of animations.current) animation.cancel();
    animations.current = [];
    positionSlides(next);
  };

  /** Starts an animation by a distance. Moving the slides with a script in every frame would be slower. */
  const animateBy = (distance: number) => {
    const { children, clientWidth } = view.current as unknown as HTMLElement;
    const isVisible = (left: number) =>
      Math.max(left, left + distance) > -width && Math.min(left, left + distance) < (clientWidth || width);
    const getPosition = (index: number, next: number) =>
      getSlidePosition(index, { offset: next, width, count: slides.length, loop });

    for (const [index, slide] of ([...children] as HTMLElement[]).entries()) {
      // In a loop, a slide may have to enter from the opposite side of its current position.
      const left = [getPosition(index, offset.current), getPosition(index, offset.current + distance) - distance].find(
        isVisible,
      );
      if (left === undefined) continue;
      slide.inert = false;
      slide.style.visibility = '';
      const transform = [`translateX(${left}px)`, `translateX(${left + distance}px)`];
      animations.current.push(
        slide.animate({ transform }, { duration: ANIMATION_TIME, easing: EASING, fill: 'forwards' }),
      );
    }
  };

  useLayoutOnChange(() => positionSlides(offset.current), slides.length, width, loop);
  useEffect(() => () => cancelAnimationFrame(frame.current), []);

  useImperativeHandle(ref, () => ({
    moveTo(next, byHand = false) {
      wasDragged.current ||= byHand;
      jumpTo(next);
    },
    animateTo(next, onEnd) {
      const from = offset.current;
      jumpTo(from);
      animateBy(next - from);
      const start = performance.now();
      // Tracks the offset, since a drag may interrupt the animation.
      const step = (now: number) => {
        const progress = Math.min(Math.max((now - start) / ANIMATION_TIME, 0), 1);
        offset.current = from + (next - from) * (1 - (1 - progress) ** 3);
        onAnimate(offset.current);
        if (progress < 1) {
          frame.current = requestAnimationFrame(step);
        } else {
          jumpTo(next);
          onEnd();
        }
      };
      frame.current = requestAnimationFrame(step);
    },
  }));

  // A drag with the mouse ends with a click, which must not reach the slide. Links must not be dragged away.
  useEffect(() => {
    const element = view.current as unknown as HTMLElement;
    const begin = () => {
      wasDragged.current = false;
    };
    const cancelEvent = (event: Event) => {
      if (event.type === 'click' && !wasDragged.current) return;
      event.preventDefault();
      event.stopPropagation();
    };
    element.addEventListener('pointerdown', begin, true);
    element.addEventListener('click', cancelEvent, true);
    element.addEventListener('dragstart', cancelEvent);
    return () => {
      element.removeEventListener('pointerdown', begin, true);
      element.removeEventListener('click', cancelEvent, true);
      element.removeEventListener('dragstart', cancelEvent);
    };
  }, []);

  const keyboard = {
    // Only keyboard focus pauses the slides. The focus set by a tap would pause them for good.
    onFocus: () => onPauseChange(Boolean(document.activeElement?.matches(':focus-visible'))),
    onBlur: () => onPauseChange(false),
    onKeyDown(event: KeyboardEvent<HTMLElement>) {
      const step = steps[event.key];
      if (!step || event.target instanceof HTMLInputElement) return;
      // Keeps the focus on the track, since the focused slide may be hidden.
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
      {...keyboard}
      ref={view}
      style={[stylesBase.frame, { width, height }, style]}
    >
      {slides.map((slide, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: slides have no ids
        <View key={index} style={[stylesBase.slide, { width, height }]}>
          {slide}
        </View>
      ))}
    </DragArea>
  );
}

const stylesBase = StyleSheet.create({
  // Leaves vertical scrolling to the browser.
  frame: { overflow: 'hidden', touchAction: 'pan-y', userSelect: 'none' } as ViewStyle,
  // Promotes slides to their own layers, so that moving them needs no repaint.
  slide: { position: 'absolute', top: 0, left: 0, willChange: 'transform' } as ViewStyle,
});
