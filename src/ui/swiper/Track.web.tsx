import { type KeyboardEvent, useEffect, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useLayoutOnChange } from '@/core/useOnChange';
import { DragArea } from '@/ui/motion';
import { GLIDE_TIME, placeOf } from './slidePlaces';
import type { TrackProps } from './Track';

/** The same curve as `1 - (1 - way) ** 3`. */
const EASING = 'cubic-bezier(0.3333, 1, 0.6667, 1)';

const steps: Record<string, 1 | -1> = { ArrowRight: 1, ArrowLeft: -1 };

/** The slides side by side, moved without the phone's large animation library. */
export function Track({ ref, slides, width, height, loop, onGlide, onStep, onHold, style, ...rest }: TrackProps) {
  const view = useRef<View>(null);
  const offset = useRef(0);
  const frame = useRef(0);
  const motions = useRef<Animation[]>([]);
  const wasDragged = useRef(false);

  const place = (next: number) => {
    offset.current = next;
    // Measured before the first slide moves: after it the browser would lay out the page again.
    const { children, clientWidth } = view.current as unknown as HTMLElement;
    // In a window that waits behind another one nothing has a width.
    const shownWidth = clientWidth || width;
    for (const [index, slide] of ([...children] as HTMLElement[]).entries()) {
      const left = placeOf(index, { offset: next, width, count: slides.length, loop });
      slide.style.transform = `translateX(${left}px)`;
      // The keyboard passes by what doesn't show: the browser would scroll it into view.
      const beyond = Math.max(-left - width, left - shownWidth);
      const isAway = beyond > -1;
      if (slide.inert !== isAway) slide.inert = isAway;
      // The next ones wait painted. For those behind them the browser has nothing to put together in each frame.
      slide.style.visibility = beyond < width ? '' : 'hidden';
    }
  };

  /** Ends any glide, and puts the slides where they belong at this offset. */
  const standAt = (next: number) => {
    cancelAnimationFrame(frame.current);
    for (const motion of motions.current) motion.cancel();
    motions.current = [];
    place(next);
  };

  /** The browser moves them by itself: if they were placed in each frame, it would put the page together as often. */
  const glide = (way: number) => {
    const { children, clientWidth } = view.current as unknown as HTMLElement;
    const passes = (left: number) =>
      Math.max(left, left + way) > -width && Math.min(left, left + way) < (clientWidth || width);
    const at = (index: number, next: number) => placeOf(index, { offset: next, width, count: slides.length, loop });

    for (const [index, slide] of ([...children] as HTMLElement[]).entries()) {
      // In a loop one may come from the other side than where it waits.
      const left = [at(index, offset.current), at(index, offset.current + way) - way].find(passes);
      if (left === undefined) continue;
      slide.inert = false;
      slide.style.visibility = '';
      const transform = [`translateX(${left}px)`, `translateX(${left + way}px)`];
      motions.current.push(slide.animate({ transform }, { duration: GLIDE_TIME, easing: EASING, fill: 'forwards' }));
    }
  };

  useLayoutOnChange(() => place(offset.current), slides.length, width, loop);
  useEffect(() => () => cancelAnimationFrame(frame.current), []);

  useImperativeHandle(ref, () => ({
    moveTo(next, byHand = false) {
      wasDragged.current ||= byHand;
      standAt(next);
    },
    glideTo(next, onEnd) {
      const from = offset.current;
      standAt(from);
      glide(next - from);
      const start = performance.now();
      // A finger may catch them on their way.
      const step = (now: number) => {
        const way = Math.min(Math.max((now - start) / GLIDE_TIME, 0), 1);
        offset.current = from + (next - from) * (1 - (1 - way) ** 3);
        onGlide(offset.current);
        if (way < 1) {
          frame.current = requestAnimationFrame(step);
        } else {
          standAt(next);
          onEnd();
        }
      };
      frame.current = requestAnimationFrame(step);
    },
  }));

  // With a mouse a drag ends in a click, which is not meant for the slide, and may begin by dragging a link away.
  useEffect(() => {
    const element = view.current as unknown as HTMLElement;
    const begin = () => {
      wasDragged.current = false;
    };
    const swallow = (event: Event) => {
      if (event.type === 'click' && !wasDragged.current) return;
      event.preventDefault();
      event.stopPropagation();
    };
    element.addEventListener('pointerdown', begin, true);
    element.addEventListener('click', swallow, true);
    element.addEventListener('dragstart', swallow);
    return () => {
      element.removeEventListener('pointerdown', begin, true);
      element.removeEventListener('click', swallow, true);
      element.removeEventListener('dragstart', swallow);
    };
  }, []);

  const keyboard = {
    // A tap gives the focus, too, and mustn't stop the slides for good.
    onFocus: () => onHold(Boolean(document.activeElement?.matches(':focus-visible'))),
    onBlur: () => onHold(false),
    onKeyDown(event: KeyboardEvent<HTMLElement>) {
      const step = steps[event.key];
      if (!step || event.target instanceof HTMLInputElement) return;
      // The slide that held the focus may leave.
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
        // biome-ignore lint/suspicious/noArrayIndexKey: a slide's place is what the swiper knows it by
        <View key={index} style={[stylesBase.slide, { width, height }]}>
          {slide}
        </View>
      ))}
    </DragArea>
  );
}

const stylesBase = StyleSheet.create({
  // The page keeps its own scrolling: sideways moves come here, others go to the browser.
  frame: { overflow: 'hidden', touchAction: 'pan-y', userSelect: 'none' } as ViewStyle,
  // Painted once and then only moved.
  slide: { position: 'absolute', top: 0, left: 0, willChange: 'transform' } as ViewStyle,
});
