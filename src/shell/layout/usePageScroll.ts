import { type RefObject, useLayoutEffect, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView, View } from 'react-native';
import { focusPage } from '@/ui/layers';
import { PageScroll } from '@/ui/scroll/PageScroll';

interface Place {
  pathname: string;
  /** Key of the history entry. */
  key: string;
}

/** Restores each page's scroll position, focuses new pages, and reports the position to lists on the page. */
export function usePageScroll(scrollView: RefObject<ScrollView | null>, { pathname, key }: Place) {
  const area = useRef<View>(null);
  const [pageScroll] = useState(() => new PageScroll(scrollView, area));

  const shown = useRef<string>(undefined);
  useLayoutEffect(() => {
    if (shown.current === pathname) pageScroll.changeEntry(key);
    else pageScroll.restore(key);
    if (shown.current && shown.current !== pathname) focusPage();
    shown.current = pathname;
  }, [pageScroll, pathname, key]);

  const scrollEvents = {
    scrollEventThrottle: 16,
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      pageScroll.onScroll(nativeEvent.contentOffset.y),
    onContentSizeChange: () => pageScroll.onContentSizeChange(),
  };
  return { area, pageScroll, scrollEvents };
}
