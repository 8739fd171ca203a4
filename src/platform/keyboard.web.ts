import { useSyncExternalStore } from 'react';
import type { View } from 'react-native';

/** Always 0: the browser scrolls to the focused field. */
export const useKeyboardHeight = () => 0;

/** Returns where the visible part of the page starts. Some browsers move the page up while the keyboard is open. */
export const useVisibleTop = () => useSyncExternalStore(subscribe, () => visualViewport?.offsetTop ?? 0);

function subscribe(changed: () => void) {
  visualViewport?.addEventListener('scroll', changed);
  return () => visualViewport?.removeEventListener('scroll', changed);
}

/** Scrolls to the focused field of an area, or to one with an error. */
export function revealField(area: View | null) {
  const field = (area as unknown as HTMLElement | null)?.querySelector('input:focus, [aria-invalid=true]');
  field?.scrollIntoView({ block: 'center' });
}

/** Scrolls an error into view, no further than needed, if it belongs to the focused field. */
export function revealError(id: string) {
  if (!document.activeElement?.matches(`[aria-describedby="${id}"]`)) return;
  document.getElementById(id)?.scrollIntoView({ block: 'nearest' });
}

/** Submitting closes the keyboard of a touch screen. With a real keyboard, the focus stays in the form. */
export const blurOnSubmit = matchMedia('(pointer: coarse)').matches ? undefined : false;
