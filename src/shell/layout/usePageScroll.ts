import { type RefObject, useLayoutEffect, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView, View } from 'react-native';
import { focusPage } from '@/ui/layers';
import { PageScroll } from '@/ui/scroll/PageScroll';

interface Place {
  pathname: string;
  /** Of its own for each entry of the history. */
  key: string;
}

/** Leads each page to where it was left, with the keyboard's focus, and tells its lists how far it is scrolled. */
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
