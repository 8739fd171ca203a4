import { startTransition, useContext, useLayoutEffect, useRef } from 'react';
import type { View } from 'react-native';
import { PageScrollContext } from './PageScroll';

/**
 * Calls back when the page is scrolled down to an element, or as near to it as `ahead`. A new function is called at once
 * if the element is near already; without one nothing is watched.
 */
export function useWhenNear(onNear: (() => void) | undefined, ahead = 0) {
  const pageScroll = useContext(PageScrollContext);
  const element = useRef<View>(null);

  useLayoutEffect(() => {
    if (!onNear) return;
    let wasNear = false;
    const look = () => {
      const { top, height } = pageScroll.locate(element.current);
      const isNear = top < height + ahead;
      if (isNear && !wasNear) onNear();
      wasNear = isNear;
    };
    look();
    // What comes near is drawn bit by bit, so that it doesn't hold up the scrolling.
    return pageScroll.subscribe(() => startTransition(look));
  }, [pageScroll, onNear, ahead]);

  return element;
}
