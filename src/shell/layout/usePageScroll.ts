import { type RefObject, useLayoutEffect, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView, View } from 'react-native';
import { focusPage } from '@/ui/layers';
import { PageScroll } from '@/ui/scroll/PageScroll';

interface PageLocation {
  pathname: string;
  key: string;
}

/** Restores each page's scroll position, and moves the focus to new pages. */
export function usePageScroll(scrollView: RefObject<ScrollView | null>, { pathname, key }: PageLocation) {
  const visibleArea = useRef<View>(null);
  const [pageScroll] = useState(() => new PageScroll(scrollView, visibleArea));

  const shownPathname = useRef<string>(undefined);
  useLayoutEffect(() => {
    // A new history entry for the same path, such as for a changed query, keeps the scroll position.
    const isSamePage = shownPathname.current === pathname;
    if (isSamePage) pageScroll.changeHistoryKey(key);
    else pageScroll.restore(key);
    if (!isSamePage) focusPage();
    shownPathname.current = pathname;
  }, [pageScroll, pathname, key]);

  const scrollEvents = {
    scrollEventThrottle: 16,
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      pageScroll.onScroll(nativeEvent.contentOffset.y),
    onContentSizeChange: () => pageScroll.onContentSizeChange(),
  };
  return { visibleArea, pageScroll, scrollEvents };
}
