import { type RefObject, useContext } from 'react';
import type { View } from 'react-native';
import { useEffectOn } from '@/core/useEffectOn';
import { PageScrollContext } from './PageScroll';
import { ScrollContext } from './ScrollContext';

/** Scrolls up to the view's top if it is above the visible area after `content` has changed. */
export function useRevealTop(view: RefObject<View | null>, content?: unknown) {
  const { scrollToElement } = useContext(ScrollContext);
  const pageScroll = useContext(PageScrollContext);
  useEffectOn(() => {
    if (pageScroll.locate(view.current).top < 0) scrollToElement(view.current);
  }, content);
}
