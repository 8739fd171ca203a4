import type { View } from 'react-native';

/** On the phone the screen reader goes to a modal view by itself. */
export function takeFocus(_: View | null): (() => void) | undefined {
  return undefined;
}
