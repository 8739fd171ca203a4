import type { View } from 'react-native';

/** The keyboard's focus comes into the element and stays there. */
export function keepFocus(view: View | null) {
  const element = view as unknown as HTMLElement | null;
  if (!element) return;
  const focus = () => element.focus({ preventScroll: true });
  element.style.outline = 'none';
  if (!element.contains(document.activeElement)) focus();

  // Who steps out at either end comes back.
  const guards = [document.createElement('div'), document.createElement('div')] as const;
  for (const guard of guards) Object.assign(guard, { tabIndex: 0, onfocus: focus });
  element.before(guards[0]);
  element.after(guards[1]);
  return () => {
    for (const guard of guards) guard.remove();
  };
}

export const getFocused = () => (document.activeElement instanceof HTMLElement ? document.activeElement : undefined);
