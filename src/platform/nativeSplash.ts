import { hideAsync, preventAutoHideAsync, setOptions } from 'expo-splash-screen';

/** Keeps the launch splash on the screen until it is hidden. */
export function keepNativeSplash() {
  setOptions({ duration: 500, fade: true });
  preventAutoHideAsync().catch(() => {});
}

export function hideNativeSplash() {
  // It may be gone already.
  hideAsync().catch(() => {});
}
