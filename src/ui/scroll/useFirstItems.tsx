import { useState } from 'react';
import { View } from 'react-native';
import { useWhenNear } from './useWhenNear';

/** Number of items that are added at once. */
const BATCH_SIZE = 12;
/** Distance below the visible area at which items are added, so that fast scrolling shows no gaps. */
const RENDER_DISTANCE = 600;

/**
 * Keeps a long list from blocking the page: returns its first items, and more of them as the page scrolls. Render `end`
 * after the items.
 */
export function useFirstItems<Item>(all: Item[]) {
  const [count, setCount] = useState(BATCH_SIZE);
  const hasMore = count < all.length;
  const end = useWhenNear(hasMore ? () => setCount(count + BATCH_SIZE) : undefined, RENDER_DISTANCE);
  return { items: all.slice(0, count), end: hasMore && <View ref={end} /> };
}
