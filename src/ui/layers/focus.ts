import { useSyncExternalStore } from 'react';
import { AccessibilityInfo, Keyboard, type View } from 'react-native';
import { createListeners } from '@/platform/listeners';

// Some functions do nothing here, because only browsers need them: see `focus.web.ts`.

let isModalOpen = false;
const listeners = createListeners();

function setModalOpen(next: boolean) {
  isModalOpen = next;
  listeners.notify();
}

/**
 * Call when a modal becomes the topmost one. Closes the keyboard, and hides everything below the modal from screen
 * readers until the returned function is called.
 */
export function trapFocus(_: View | null): (() => void) | undefined {
  Keyboard.dismiss();
  setModalOpen(true);
  return () => setModalOpen(false);
}

/**
 * For panels inside the page, such as the menu. Does nothing: the panel's parent hides the rest of the page from screen
 * readers.
 */
export const trapFocusInPage = (_: View | null): (() => void) | undefined => undefined;

// The next three functions do nothing: phones have no keyboard focus.
export function focusPage() {}
export function replaceLostFocus() {}
export function restoreFocus(_: HTMLElement | undefined) {}

/** Announces a new modal to screen readers: by its label, or else by its first text, mostly the heading. */
export function labelLayer(view: View | null, label = getFirstText(view as unknown as Node | null)) {
  if (label) AccessibilityInfo.announceForAccessibility(label);
}

const TEXT_NODE = 3;

/** Finds the first element with text of its own. Returns its text, including that of the elements inside. */
function getFirstText(node: Node | null): string | null | undefined {
  const children = Array.from(node?.childNodes ?? []);
  const hasOwnText = children.some(({ nodeType }) => nodeType === TEXT_NODE);
  const first = !hasOwnText && children.find(({ textContent }) => textContent);
  return first ? getFirstText(first) : node?.textContent;
}

/** Accessibility props that hide a view from screen readers while a modal layer is open. */
export const useHiddenBehindModalProps = () =>
  useSyncExternalStore(listeners.add, () => isModalOpen) ? hiddenProps : undefined;

const hiddenProps = { importantForAccessibility: 'no-hide-descendants', accessibilityElementsHidden: true } as const;

/** Does nothing: phones have no arrow keys. */
export function attachArrowKeys(_: View | null): (() => void) | undefined {
  return undefined;
}

/** Always undefined: phones have no keyboard focus that has to be restored. */
export const getFocused = (): HTMLElement | undefined => undefined;
