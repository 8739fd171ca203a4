import { type RefObject, useLayoutEffect } from 'react';
import type { View } from 'react-native';

const elementOf = (part: RefObject<View | null>) => part.current as unknown as HTMLElement;

/** Focuses this view when the focused element inside it is removed. */
export function useFocusRecovery(part: RefObject<View | null>) {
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

/** Restores the previous focus when this view unmounts while the focus is inside it, such as a notice. */
export function useFocusRestore(part: RefObject<View | null>) {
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
