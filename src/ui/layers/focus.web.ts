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

export { keepFocus as keepFocusInPage };

/** The page that has opened takes the focus, unless it has that already or a window lies on it. */
export function focusPage() {
  const page = document.querySelector('main');
  const focused = document.activeElement;
  if (!page?.contains(focused) && !focused?.closest('[aria-modal]')) page?.focus({ preventScroll: true });
}

/** Focus that has gone with its element comes to the topmost window or, without one, to the page. */
export function recoverFocus() {
  if (document.activeElement !== document.body) return;
  const windows = document.querySelectorAll<HTMLElement>('[aria-modal]');
  const place = [...windows].at(-1) ?? document.querySelector('main');
  place?.focus({ preventScroll: true });
}

/** Names a window after its heading or, without one, its first text. */
export function nameLayer(view: View | null, name?: string) {
  const element = view as unknown as HTMLElement | null;
  const text = element?.querySelector('[role=heading]') ?? element?.querySelector('[dir=auto]');
  if (element) element.ariaLabel = name ?? text?.textContent ?? null;
}

/** The focus stays in the window, and screen readers with it. */
export const useCovered = () => undefined;

const steps: Partial<Record<string, number>> = { ArrowDown: 1, ArrowUp: -1 };

/** The keyboard begins at the chosen option of a list, and the arrow keys lead from one to the next. */
export function followArrows(view: View | null) {
  const element = view as unknown as HTMLElement | null;
  if (!element) return;
  const getOptions = () => [...element.querySelectorAll<HTMLElement>('[role=option]')];
  const options = getOptions();
  (options.find((option) => option.ariaSelected === 'true') ?? options[0])?.focus({ preventScroll: true });

  const press = (event: KeyboardEvent) => {
    const step = steps[event.key];
    if (!step) return;
    event.preventDefault();
    const shown = getOptions();
    shown[shown.indexOf(document.activeElement as HTMLElement) + step]?.focus();
  };
  element.addEventListener('keydown', press);
  return () => element.removeEventListener('keydown', press);
}

export const getFocused = () => (document.activeElement instanceof HTMLElement ? document.activeElement : undefined);
