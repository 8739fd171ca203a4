import { type RefObject, useLayoutEffect } from 'react';
import type { View } from 'react-native';

/**
 * When the focused element is removed, such as a button that is replaced by its result, the browser would move the focus
 * to the start of the document. This focuses the closest remaining container that can take it: a form, window or page.
 */
export function useFocusRecovery() {
  useLayoutEffect(() => {
    let path: HTMLElement[] = [];
    const remember = (event: FocusEvent) => {
      path = event.composedPath().filter((target) => target instanceof HTMLElement);
    };
    const observer = new MutationObserver(() => {
      if (document.activeElement !== document.body || path[0]?.isConnected !== false) return;
      for (const container of path) {
        if (document.activeElement === document.body) container.focus({ preventScroll: true });
      }
    });
    document.addEventListener('focusin', remember);
    observer.observe(document.body, { childList: true, subtree: true });
    return () => {
      document.removeEventListener('focusin', remember);
      observer.disconnect();
    };
  }, []);
}

/** Restores the previous focus when this view unmounts while the focus is inside it, such as a notice. */
export function useFocusRestore(part: RefObject<View | null>) {
  useLayoutEffect(() => {
    const element = part.current as unknown as HTMLElement;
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
