import { BackHandler } from 'react-native';

/** The newest handler is asked first; one that answers `true` has used the press up. */
export function onBackPress(handler: () => boolean) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
}
