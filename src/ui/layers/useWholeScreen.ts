import { useSafeAreaInsets } from 'react-native-safe-area-context';

/**
 * Style of what fills the screen from within a layer, the phone's own bars included. The window's height won't do:
 * Android 14 and older leave the bars out of it.
 */
export function useWholeScreen() {
  const { top, bottom, left, right } = useSafeAreaInsets();
  return { position: 'absolute', top: -top, bottom: -bottom, left: -left, right: -right } as const;
}
