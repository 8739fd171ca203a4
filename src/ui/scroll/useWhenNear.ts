import { startTransition, useContext, useLayoutEffect, useRef } from 'react';
import type { View } from 'react-native';
import { PageScrollContext } from './PageScroll';

/**
 * Calls `onNear` when an element is scrolled to within `distance` of the visible area, or at once if it already is. Pass
 * undefined to stop observing.
 */
export function useWhenNear(onNear: (() => void) | undefined, distance = 0) {
  const pageScroll = useContext(PageScrollContext);
  const element = useRef<View>(null);

  useLayoutEffect(() => {
    if (!onNear) return;
    let wasNear = false;
    const check = () => {
      const { top, height } = pageScroll.locate(element.current);
      const isNear = top < height + distance;
      if (isNear && !wasNear) onNear();
      wasNear = isNear;
    };
    check();
    // As a transition, so that rendering new content doesn't block scrolling.
    return pageScroll.subscribe(() => startTransition(check));
  }, [pageScroll, onNear, distance]);

  return element;
}
