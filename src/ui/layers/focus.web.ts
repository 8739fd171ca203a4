import type { View } from 'react-native';

/** Moves the keyboard focus into an element and keeps it there. */
export function trapFocus(view: View | null) {
  const element = view as unknown as HTMLElement | null;
  if (!element) return;
  const focus = () => element.focus({ preventScroll: true });
  element.style.outline = 'none';
  if (!element.contains(document.activeElement)) focus();

  // Focusable elements before and after `element` send the focus back.
  const guards = [document.createElement('div'), document.createElement('div')] as const;
  for (const guard of guards) Object.assign(guard, { tabIndex: 0, onfocus: focus });
  element.before(guards[0]);
  element.after(guards[1]);
  return () => {
    for (const guard of guards) guard.remove();
  };
}

/** Takes the focus from a covered view, and keeps it out until the returned function is called. */
export function suspendFocus(view: View | null) {
  const element = view as unknown as HTMLElement | null;
  if (!element) return;
  const focused = getFocused();
  // An iframe would still receive what the player types.
  focused?.blur();
  element.inert = true;
  return () => {
    element.inert = false;
    restoreFocus(focused);
  };
}

/** Panels inside the page trap the focus only in browsers. */
export { trapFocus as trapFocusInPage };

export function focusPage() {
  const page = document.querySelector('main');
  const focused = document.activeElement;
  if (!page?.contains(focused) && !focused?.closest('[aria-modal]')) page?.focus({ preventScroll: true });
}

/** Finds the last modal that isn't hidden. */
const findTopModal = () =>
  [...document.querySelectorAll<HTMLElement>('[aria-modal]')].findLast((modal) => modal.getClientRects().length);

export function replaceLostFocus() {
  // The browser focuses the body when the focused element is removed.
  if (document.activeElement !== document.body) return;
  const target = findTopModal() ?? document.querySelector('main');
  target?.focus({ preventScroll: true });
}

/** Call when a modal has closed, with the element that had the focus before it opened. */
export function restoreFocus(element: HTMLElement | undefined) {
  const modal = findTopModal();
  if (element && (!modal || modal.contains(element))) element.focus({ preventScroll: true });
  replaceLostFocus();
}

/** Labels a modal for screen readers, by default with its heading or else its first text. */
export function labelLayer(view: View | null, label?: string) {
  const element = view as unknown as HTMLElement | null;
  // React Native for Web sets `dir` on texts.
  const text = element?.querySelector('[role=heading]') ?? element?.querySelector('[dir=auto]');
  if (element) element.ariaLabel = label ?? text?.textContent ?? null;
}

/** In browsers, `aria-modal` is enough to keep screen readers inside a modal. */
export const useHiddenBehindModalProps = () => undefined;

const steps: Partial<Record<string, number>> = { ArrowDown: 1, ArrowUp: -1 };

/** Focuses the selected option of a list, and lets the arrow keys move the focus. */
export function attachArrowKeys(view: View | null) {
  const element = view as unknown as HTMLElement | null;
  if (!element) return;
  const getOptions = () => [...element.querySelectorAll<HTMLElement>('[role=option]')];
  const options = getOptions();
  (options.find((option) => option.ariaSelected === 'true') ?? options[0])?.focus({ preventScroll: true });

  const handleKeyDown = (event: KeyboardEvent) => {
    const step = steps[event.key];
    if (!step) return;
    event.preventDefault();
    // Read again, since the list renders other options while it scrolls.
    const options = getOptions();
    options[options.indexOf(document.activeElement as HTMLElement) + step]?.focus();
  };
  element.addEventListener('keydown', handleKeyDown);
  return () => element.removeEventListener('keydown', handleKeyDown);
}

export const getFocused = () => (document.activeElement instanceof HTMLElement ? document.activeElement : undefined);
