import { useState } from 'react';
import { useHistoryState } from '@/core/routing/useHistoryState';

/** Text of a page's search field. It is restored when the player returns to the page. */
export function useSearchText() {
  const [text, setText] = useHistoryState('search', '');
  const [restored] = useState(text);
  // The results of a restored text are loaded again. Until then the page must not show other games, so that it can
  // restore its scroll position.
  const isRestored = text !== '' && text === restored;
  return { text, setText, isRestored };
}
