import type { View } from 'react-native';

/** The keyboard stays inside the element, and when that goes away, it goes on where it was before. */
export function takeFocus(view: View | null) {
  const element = view as unknown as HTMLElement | null;
  if (!element) return;
  const before = document.activeElement;
  const focus = () => element.focus({ preventScroll: true });
  element.style.outline = 'none';
  if (!element.contains(before)) focus();

  // Who steps out at either end comes back.
  const guards = [document.createElement('div'), document.createElement('div')] as const;
  for (const guard of guards) Object.assign(guard, { tabIndex: 0, onfocus: focus });
  element.before(guards[0]);
  element.after(guards[1]);

  return () => {
    for (const guard of guards) guard.remove();
    if (before instanceof HTMLElement) before.focus({ preventScroll: true });
  };
}
