import { type ReactNode, startTransition, useContext, useState } from 'react';
import { View } from 'react-native';
import { PageScrollContext } from './PageScroll';
import { useWhenNear } from './useWhenNear';

/** Distance below the visible area at which items are added, so that fast scrolling shows no gaps. */
const RENDER_DISTANCE = 1000;
/** How many times larger the batches are while the page returns to its former offset. */
const RESTORING_FACTOR = 8;

/**
 * Keeps a long list from blocking its page. Renders the first items, and more of them as the page or modal scrolls:
 *
 *     <LongList>{gifts.map((gift) => <Gift key={gift.id} gift={gift} />)}</LongList>
 *
 * `batch` is the number of items that are added at once. By default it is small, for items as large as half a screen.
 */
export function LongList({ batch = 4, children }: { batch?: number; children: ReactNode[] }) {
  const [count, setCount] = useState(batch);
  const pageScroll = useContext(PageScrollContext);
  const hasMore = count < children.length;
  const addItems = () => {
    const added = pageScroll.isRestoring() ? batch * RESTORING_FACTOR : batch;
    // As a transition, so that the new items don't block taps.
    startTransition(() => setCount(count + added));
  };
  const endRef = useWhenNear(hasMore ? addItems : undefined, RENDER_DISTANCE);
  return (
    <>
      {children.slice(0, count)}
      {hasMore && <View ref={endRef} />}
    </>
  );
}
