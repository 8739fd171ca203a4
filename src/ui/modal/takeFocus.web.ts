import type { View } from 'react-native';

/** The keyboard goes on inside the element, and when that goes away, where it was before. */
export function takeFocus(view: View | null) {
  const element = view as unknown as HTMLElement | null;
  const before = document.activeElement;
  if (!element || element.contains(before)) return;
  element.style.outline = 'none';
  element.focus({ preventScroll: true });
  return () => {
    if (before instanceof HTMLElement) before.focus({ preventScroll: true });
  };
}
