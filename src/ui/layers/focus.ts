import type { View } from 'react-native';

/** On the phone the screen reader goes to a modal view by itself, and back. */
export function keepFocus(_: View | null): (() => void) | undefined {
  return undefined;
}

/** A finger needs no arrow keys. */
export function followArrows(_: View | null): (() => void) | undefined {
  return undefined;
}

export const getFocused = (): HTMLElement | undefined => undefined;
