import { type RefObject, useLayoutEffect, useRef } from 'react';
import type { View } from 'react-native';
import { useIgnoreRepeatedPress } from '@/platform/repeatedPress';
import { getFocused, trapFocusInPage } from './focus';

/**
 * Focus trap for a panel that is part of the page but covers the rest, such as the menu. The caller has to hide the
 * rest of the page from screen readers.
 */
export function usePanelFocus(panel: RefObject<View | null>, isOpen: boolean) {
  const previouslyFocused = useRef<ReturnType<typeof getFocused>>(undefined);
  useIgnoreRepeatedPress(isOpen);

  useLayoutEffect(() => {
    if (isOpen) {
      previouslyFocused.current = getFocused();
      return trapFocusInPage(panel.current);
    }
    previouslyFocused.current?.focus({ preventScroll: true });
  }, [panel, isOpen]);
}
