import { useContext, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import type { View } from 'react-native';
import { useLayoutEffectOn } from '@/core/useEffectOn';
import { PageScrollContext } from '@/ui/scroll/PageScroll';

interface Rows {
  count: number;
  height: number;
  onEndNear?: () => void;
}

/** Distance above and below the visible area in which rows are rendered, so that fast scrolling shows no gaps. */
const RENDER_DISTANCE = 500;

/**
 * Virtualizes a list inside the page's scroll view: returns the rows to render, from `first` up to but not including
 * `end`. Use `row % slots` as a row's React key, so that new rows reuse the elements of removed ones.
 */
export function useRowsInView({ count, height, onEndNear }: Rows) {
  const pageScroll = useContext(PageScrollContext);
  const listRef = useRef<View>(null);
  const [rows, setRows] = useState({ first: 0, end: 0, slots: 1 });

  const updateRows = useEffectEvent(() => {
    const { top: listTop, height: visibleHeight } = pageScroll.locate(listRef.current);
    const clamp = (row: number) => Math.min(count, Math.max(0, row));
    const first = clamp(Math.floor((-listTop - RENDER_DISTANCE) / height));
    const end = clamp(Math.ceil((visibleHeight + RENDER_DISTANCE - listTop) / height));
    const slots = Math.ceil((visibleHeight + 2 * RENDER_DISTANCE) / height) + 1;
    setRows((current) => (current.first === first && current.end === end ? current : { first, end, slots }));
    const listBottom = listTop + count * height;
    if (count > 0 && listBottom < 4 * visibleHeight) onEndNear?.();
  });

  useLayoutEffectOn(() => updateRows(), count, height);
  useLayoutEffect(() => pageScroll.subscribe(() => updateRows()), [pageScroll]);

  return { listRef, ...rows };
}
