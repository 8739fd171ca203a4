import { startTransition, useContext, useLayoutEffect, useRef } from 'react';
import type { View } from 'react-native';
import { PageScrollContext } from './PageScroll';

/** Calls `onNear` when the element of the returned ref is visible or at most `distance` below the visible area. */
export function useWhenNear(onNear: (() => void) | undefined, distance = 0) {
  const pageScroll = useContext(PageScrollContext);
  const element = useRef<View>(null);

  useLayoutEffect(() => {
    if (!onNear) return;
    let wasNear = false;
    const checkPosition = () => {
      const { top, height: visibleHeight } = pageScroll.locate(element.current);
      // Also true above the visible area, since a fast scroll may skip the element.
      const isNear = top < visibleHeight + distance;
      if (isNear && !wasNear) onNear();
      wasNear = isNear;
    };
    checkPosition();
    // As a transition, so that rendering new content doesn't block scrolling.
    return pageScroll.subscribe(() => startTransition(checkPosition));
  }, [pageScroll, onNear, distance]);

  return element;
}
