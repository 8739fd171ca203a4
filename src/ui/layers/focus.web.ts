import type { View } from 'react-native';

/** Moves the keyboard focus into an element and keeps it there. Returns a function that releases it. */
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

/** For panels inside the page. In browsers, they need the same focus trap as modals. */
export { trapFocus as trapFocusInPage };

/**
 * Focuses a new page, unless the focus is already inside it or in a modal. The footer doesn't count as inside, since it
 * is the same on all pages.
 */
export function focusPage() {
  const page = document.querySelector('main');
  const focused = document.activeElement;
  const isInPage = page?.contains(focused) && !focused?.closest('footer');
  if (!isInPage && !focused?.closest('[aria-modal]')) page?.focus({ preventScroll: true });
}

/** Finds the last modal that isn't hidden. */
const findTopModal = () =>
  [...document.querySelectorAll<HTMLElement>('[aria-modal]')].findLast((modal) => modal.getClientRects().length);

/** If the focused element was removed, focuses the topmost modal or else the page. */
export function replaceLostFocus() {
  if (document.activeElement !== document.body) return;
  const target = findTopModal() ?? document.querySelector('main');
  target?.focus({ preventScroll: true });
}

/**
 * Call when a modal has closed. Focuses the element that had the focus before, unless another modal covers it. If
 * nothing has the focus then, focuses the topmost modal or the page.
 */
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

/** Always undefined: in browsers, the modal's `aria-modal` keeps screen readers inside it. */
export const useHiddenBehindModalProps = () => undefined;

/** Direction of the arrow keys in a list. */
const steps: Partial<Record<string, number>> = { ArrowDown: 1, ArrowUp: -1 };

/**
 * Focuses the selected option of a list, or else the first one. Then the arrow keys move the focus. Returns a cleanup
 * function.
 */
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

/** Returns the element with the keyboard focus, to restore the focus later. */
export const getFocused = () => (document.activeElement instanceof HTMLElement ? document.activeElement : undefined);
