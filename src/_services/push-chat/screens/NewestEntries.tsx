import { type ReactElement, useContext, useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';
import { useEffectOn, useLayoutEffectOn } from '@/core/useEffectOn';
import { LiveRegion } from '@/ui/feedback';
import { PageScroll, PageScrollContext } from '@/ui/scroll/PageScroll';
import { useDelayedCall } from '@/ui/useDelayedCall';

interface ScrollToNewestProps {
  entryCounts: number[];
  /** Whether screen readers announce new entries. */
  isAnnounced: boolean;
  children: ReactElement;
}

/** Scroll area that scrolls to the end on mount, and when the number of entries changes. */
export function ScrollToNewest({ entryCounts, isAnnounced, children }: ScrollToNewestProps) {
  const scrollView = useRef<ScrollView>(null);
  const area = useRef<View>(null);
  const [pageScroll] = useState(() => new PageScroll(scrollView, area));

  useEffectOn(
    () => {
      // The new entry has to be laid out first.
      const timer = setTimeout(() => scrollView.current?.scrollToEnd());
      return () => clearTimeout(timer);
    },
    ...entryCounts,
  );

  return (
    <LiveRegion ref={area} isSilent={!isAnnounced} style={stylesBase.fill}>
      <ScrollView
        ref={scrollView}
        keyboardShouldPersistTaps="handled"
        style={noScrollAnchoring}
        contentContainerStyle={stylesBase.content}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => pageScroll.onScroll(nativeEvent.contentOffset.y)}
        onContentSizeChange={() => pageScroll.onContentSizeChange()}
      >
        <PageScrollContext value={pageScroll}>{children}</PageScrollContext>
      </ScrollView>
    </LiveRegion>
  );
}

/** The lists keep the scroll position themselves when they add older entries. */
const noScrollAnchoring = { overflowAnchor: 'none' } as ViewStyle;

interface NewestEntriesProps<Entry> {
  /** Oldest first. */
  entries: readonly Entry[];
  /** Number of entries that are rendered at first, and that are added each time the player reaches the top. */
  pageSize: number;
  children: (entry: Entry, index: number) => ReactElement;
}

/** Renders the newest entries, and adds older ones when the player scrolls up. */
export function NewestEntries<Entry>({ entries, pageSize, children }: NewestEntriesProps<Entry>) {
  const pageScroll = useContext(PageScrollContext);
  const [count, setCount] = useState(pageSize);
  const listEnd = useRef<View>(null);
  /** Position of the list's end before older entries were added. */
  const previousEnd = useRef<number>(undefined);
  const firstIndex = Math.max(entries.length - count, 0);
  const hasOlder = firstIndex > 0;
  const listStartRef = useWhenSeen(hasOlder, () => {
    previousEnd.current = pageScroll.locate(listEnd.current).top;
    setCount(count + pageSize);
  });
  const keepScrollPosition = () => {
    if (previousEnd.current === undefined) return;
    pageScroll.scrollBy(pageScroll.locate(listEnd.current).top - previousEnd.current);
  };
  useLayoutEffectOn(keepScrollPosition, count);

  return (
    <>
      {/* Only rendered if there are older entries, since its height would make a short list scroll past its end. */}
      {hasOlder && <View ref={listStartRef} style={stylesBase.listStart} />}
      {entries.slice(firstIndex).map((entry, index) => children(entry, firstIndex + index))}
      <View ref={listEnd} />
    </>
  );
}

/** How long a view must be visible to count as seen, in ms. Longer than the chat's first scroll to its end. */
const SEEN_DELAY = 600;

/** Calls `onSeen` when the view with the returned ref is visible and the list has stopped scrolling. */
export function useWhenSeen(isEnabled: boolean, onSeen: () => void) {
  const pageScroll = useContext(PageScrollContext);
  const view = useRef<View>(null);
  const delayed = useDelayedCall(SEEN_DELAY);
  const checkVisible = useEffectEvent(() => pageScroll.isVisible(view.current) && onSeen());

  useEffect(() => {
    if (!isEnabled) return;
    const checkLater = () => delayed.call(() => checkVisible());
    checkLater();
    return pageScroll.subscribe(checkLater);
  }, [isEnabled, pageScroll, delayed]);

  return view;
}

const stylesBase = StyleSheet.create({
  fill: { flex: 1 },
  content: { flexGrow: 1 },
  // Tall enough to become visible before the player reaches the top.
  listStart: { position: 'absolute', top: 0, width: 1, height: 600, pointerEvents: 'none' },
});
