import { type RefObject, useLayoutEffect } from 'react';
import type { View } from 'react-native';

const elementOf = (part: RefObject<View | null>) => part.current as unknown as HTMLElement;

/** For a part whose controls come and go: it takes the keyboard's focus over from one that has gone. */
export function useLostFocus(part: RefObject<View | null>) {
  useLayoutEffect(() => {
    const element = elementOf(part);
    let focused: EventTarget | null = null;
    const remember = ({ target }: FocusEvent) => {
      focused = target;
    };
    const observer = new MutationObserver(() => {
      const isLost = focused instanceof Element && !focused.isConnected && document.activeElement === document.body;
      if (isLost) element.focus({ preventScroll: true });
    });
    element.addEventListener('focusin', remember);
    observer.observe(element, { childList: true, subtree: true });
    return () => {
      element.removeEventListener('focusin', remember);
      observer.disconnect();
    };
  }, [part]);
}

/** For a part that can go while the keyboard's focus is in it, such as a notice: the focus returns to where it was. */
export function useReturnedFocus(part: RefObject<View | null>) {
  useLayoutEffect(() => {
    const element = elementOf(part);
    let before: EventTarget | null = null;
    const remember = ({ relatedTarget }: FocusEvent) => {
      if (!element.contains(relatedTarget as Node | null)) before = relatedTarget;
    };
    element.addEventListener('focusin', remember);
    return () => {
      element.removeEventListener('focusin', remember);
      if (before instanceof HTMLElement && element.contains(document.activeElement)) {
        before.focus({ preventScroll: true });
      }
    };
  }, [part]);
}
