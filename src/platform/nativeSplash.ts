import { hideAsync, preventAutoHideAsync, setOptions } from 'expo-splash-screen';

/** Keeps the native splash screen visible until `hideNativeSplash`. */
export function keepNativeSplash() {
  setOptions({ duration: 500, fade: true });
  preventAutoHideAsync().catch(() => {});
}

export function hideNativeSplash() {
  // Fails if it is hidden already.
  hideAsync().catch(() => {});
}
