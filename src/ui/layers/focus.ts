import { useSyncExternalStore } from 'react';
import { Keyboard, type View } from 'react-native';

/** A window lies on top of all else. */
let isCovered = false;
const listeners = new Set<() => void>();

function cover(next: boolean) {
  isCovered = next;
  for (const listener of listeners) listener();
}

function listen(listener: () => void) {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/** The phone's keyboard would type on into a field below and cover what has opened, its screen reader read on there. */
export function keepFocus(_: View | null): (() => void) | undefined {
  Keyboard.dismiss();
  cover(true);
  return () => cover(false);
}

/** A part of the page leaves the reader what else can be used. */
export const keepFocusInPage = (_: View | null): (() => void) | undefined => undefined;

/** A phone's screen reader finds its way into a new page or window, and begins with the first text. */
export function focusPage() {}
export function recoverFocus() {}
export function nameLayer(_: View | null, __?: string) {}

/** For a view that windows lie on: it keeps the screen reader out meanwhile. */
export const useCovered = () => (useSyncExternalStore(listen, () => isCovered) ? outOfReach : undefined);

const outOfReach = { importantForAccessibility: 'no-hide-descendants', accessibilityElementsHidden: true } as const;

/** A finger needs no arrow keys. */
export function followArrows(_: View | null): (() => void) | undefined {
  return undefined;
}

export const getFocused = (): HTMLElement | undefined => undefined;
