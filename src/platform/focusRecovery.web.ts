import { type RefObject, useLayoutEffect } from 'react';
import type { View } from 'react-native';

/**
 * When the focused element is removed, focuses the closest remaining container, such as a form, modal or page.
 * Otherwise the browser would move the focus to the start of the document.
 */
export function useFocusRecovery() {
  useLayoutEffect(() => {
    let path: HTMLElement[] = [];
    const storeFocusedPath = (event: FocusEvent) => {
      path = event.composedPath().filter((target) => target instanceof HTMLElement);
    };
    const observer = new MutationObserver(() => {
      const [focused] = path;
      const wasRemoved = focused && !focused.isConnected;
      if (!wasRemoved || document.activeElement !== document.body) return;
      // Scroll views can take the focus without a `tabindex`, but screen readers would read out their whole content.
      const containers = path.filter((element) => element.hasAttribute('tabindex'));
      // Hidden containers can't take the focus, so try one after the other.
      for (const container of containers) {
        if (document.activeElement === document.body) container.focus({ preventScroll: true });
      }
    });
    document.addEventListener('focusin', storeFocusedPath);
    observer.observe(document.body, { childList: true, subtree: true });
    return () => {
      document.removeEventListener('focusin', storeFocusedPath);
      observer.disconnect();
    };
  }, []);
}

/** If a view unmounts while it contains the focus, focuses the element that had the focus before. */
export function useReturnFocus(view: RefObject<View | null>) {
  useLayoutEffect(() => {
    const element = view.current as unknown as HTMLElement;
    let previousFocus: EventTarget | null = null;
    const storeFocusOrigin = ({ relatedTarget }: FocusEvent) => {
      if (!element.contains(relatedTarget as Node | null)) previousFocus = relatedTarget;
    };
    element.addEventListener('focusin', storeFocusOrigin);
    return () => {
      element.removeEventListener('focusin', storeFocusOrigin);
      if (previousFocus instanceof HTMLElement && element.contains(document.activeElement)) {
        previousFocus.focus({ preventScroll: true });
      }
    };
  }, [view]);
}
