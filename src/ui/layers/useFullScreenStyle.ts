import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Lets a view cover the system bars too. On Android 14 and older, the window's height doesn't include them. */
export function useFullScreenStyle() {
  const { top, bottom, left, right } = useSafeAreaInsets();
  return { position: 'absolute', top: -top, bottom: -bottom, left: -left, right: -right } as const;
}
