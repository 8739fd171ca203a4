import { type ReactNode, startTransition, useState } from 'react';
import { View } from 'react-native';
import { useWhenNear } from './useWhenNear';

/** Number of items that are added at once. Small, since some are as large as half a screen. */
const BATCH_SIZE = 4;
/** Distance below the visible area at which items are added, so that fast scrolling shows no gaps. */
const RENDER_DISTANCE = 1000;

/**
 * Keeps a long list from blocking its page. Renders the first items, and more of them as the page scrolls:
 *
 *     <LongList>{gifts.map((gift) => <Gift key={gift.id} gift={gift} />)}</LongList>
 *
 * Not for lists that scroll by themselves, such as in a modal.
 */
export function LongList({ children }: { children: ReactNode[] }) {
  const [count, setCount] = useState(BATCH_SIZE);
  const hasMore = count < children.length;
  // As a transition, so that the new items don't block taps.
  const addItems = () => startTransition(() => setCount(count + BATCH_SIZE));
  const end = useWhenNear(hasMore ? addItems : undefined, RENDER_DISTANCE);
  return (
    <>
      {children.slice(0, count)}
      {hasMore && <View ref={end} />}
    </>
  );
}
