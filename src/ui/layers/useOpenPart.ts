import { type RefObject, useLayoutEffect, useRef } from 'react';
import type { View } from 'react-native';
import { getFocused, keepFocusInPage } from './focus';

/**
 * For a part of the page that lies over the rest, such as the menu: while it is open the keyboard's focus stays in it,
 * then returns to where it was. The rest has to be hidden from screen readers by whoever draws it.
 */
export function useOpenPart(part: RefObject<View | null>, isOpen: boolean) {
  const before = useRef<ReturnType<typeof getFocused>>(undefined);
  useLayoutEffect(() => {
    if (isOpen) {
      before.current = getFocused();
      return keepFocusInPage(part.current);
    }
    before.current?.focus({ preventScroll: true });
  }, [part, isOpen]);
}
