import { useSafeAreaInsets } from 'react-native-safe-area-context';

/**
 * Style that makes a view in a layer cover the whole screen, including the system bars. The window's height can't be
 * used for that: on Android 14 and older it doesn't include the bars.
 */
export function useFullScreenStyle() {
  const { top, bottom, left, right } = useSafeAreaInsets();
  return { position: 'absolute', top: -top, bottom: -bottom, left: -left, right: -right } as const;
}
