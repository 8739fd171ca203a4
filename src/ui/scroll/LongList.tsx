import { type ReactNode, startTransition, useState } from 'react';
import { View } from 'react-native';
import { useWhenNear } from './useWhenNear';

/** Distance below the visible area at which items are added, so that fast scrolling shows no gaps. */
const RENDER_DISTANCE = 1000;

/**
 * Keeps a long list from blocking its page. Renders the first items, and more of them as the page or modal scrolls:
 *
 *     <LongList>{gifts.map((gift) => <Gift key={gift.id} gift={gift} />)}</LongList>
 *
 * `batch` is the number of items that are added at once. By default it is small, for items as large as half a screen.
 */
export function LongList({ batch = 4, children }: { batch?: number; children: ReactNode[] }) {
  const [count, setCount] = useState(batch);
  const hasMore = count < children.length;
  // As a transition, so that the new items don't block taps.
  const addItems = () => startTransition(() => setCount(count + batch));
  const endRef = useWhenNear(hasMore ? addItems : undefined, RENDER_DISTANCE);
  return (
    <>
      {children.slice(0, count)}
      {hasMore && <View ref={endRef} />}
    </>
  );
}
