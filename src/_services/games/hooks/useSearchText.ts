import { useState } from 'react';
import { usePlaceState } from '@/core/routing/usePlaceState';

/** The word in a page's search field. Who comes back from a game finds it again. */
export function useSearchText() {
  const [text, setText] = usePlaceState('search', '');
  const [former] = useState(text);
  /** What it found is on its way again, and nothing else may take its place: the page leads to where it was left. */
  const isBack = text !== '' && text === former;
  return { text, setText, isBack };
}
