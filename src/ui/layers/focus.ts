import { useSyncExternalStore } from 'react';
import { AccessibilityInfo, Keyboard, TextInput, type View } from 'react-native';
import { createListeners } from '@/platform/listeners';

// Some functions do nothing here, because only browsers need them: see `focus.web.ts`.

let isModalOpen = false;
const listeners = createListeners();

function setModalOpen(next: boolean) {
  isModalOpen = next;
  listeners.notify();
}

/** Hides everything below the modal from screen readers until the returned function is called. */
export function trapFocus(_: View | null): (() => void) | undefined {
  Keyboard.dismiss();
  setModalOpen(true);
  return () => setModalOpen(false);
}

/** Takes the focus from a covered view until the returned function is called. */
export function suspendFocus(_: View | null): (() => void) | undefined {
  const field = TextInput.State.currentlyFocusedInput();
  Keyboard.dismiss();
  return () => field?.focus();
}

export const trapFocusInPage = (_: View | null): (() => void) | undefined => undefined;

export function focusPage() {}
export function replaceLostFocus() {}
export function restoreFocus(_: HTMLElement | undefined) {}

export function labelLayer(view: View | null, label = getFirstText(view as unknown as Node | null)) {
  if (label) AccessibilityInfo.announceForAccessibility(label);
}

const TEXT_NODE = 3;

/** Returns the text of the first element that has text of its own. */
function getFirstText(node: Node | null): string | null | undefined {
  const children = Array.from(node?.childNodes ?? []);
  const hasOwnText = children.some(({ nodeType }) => nodeType === TEXT_NODE);
  const first = !hasOwnText && children.find(({ textContent }) => textContent);
  return first ? getFirstText(first) : node?.textContent;
}

export const useHiddenBehindModalProps = () =>
  useSyncExternalStore(listeners.add, () => isModalOpen) ? hiddenProps : undefined;

const hiddenProps = { importantForAccessibility: 'no-hide-descendants', accessibilityElementsHidden: true } as const;

export function attachArrowKeys(_: View | null): (() => void) | undefined {
  return undefined;
}

export const getFocused = (): HTMLElement | undefined => undefined;
