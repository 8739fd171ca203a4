import { useContext, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import type { View } from 'react-native';
import { useLayoutOnChange } from '@/core/useOnChange';
import { PageScrollContext } from './PageScroll';

interface Rows {
  count: number;
  height: number;
  /** Called while the player can reach the end of the last row with a swipe or two. */
  onEndNear?: () => void;
}

/** What is drawn beyond each edge of the window, so that a finger doesn't outrun it. */
const AHEAD = 500;

/**
 * Which rows of a long list stand near the window: the page scrolls, and the others need not be drawn. There are never
 * more than `places`: with `row % places` as its key, one that comes takes over the elements of one that goes.
 */
export function useRowsInView({ count, height, onEndNear }: Rows) {
  const pageScroll = useContext(PageScrollContext);
  const list = useRef<View>(null);
  const [rows, setRows] = useState({ first: 0, end: 0, places: 1 });

  const look = useEffectEvent(() => {
    const { top, height: window } = pageScroll.locate(list.current);
    const within = (row: number) => Math.min(count, Math.max(0, row));
    const first = within(Math.floor((-top - AHEAD) / height));
    const end = within(Math.ceil((window + AHEAD - top) / height));
    const places = Math.ceil((window + 2 * AHEAD) / height) + 1;
    setRows((known) => (known.first === first && known.end === end ? known : { first, end, places }));
    if (count > 0 && top + count * height < 4 * window) onEndNear?.();
  });

  useLayoutOnChange(look, count, height);
  useLayoutEffect(() => pageScroll.subscribe(() => look()), [pageScroll]);

  return { list, ...rows };
}
