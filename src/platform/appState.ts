import { AppState, type AppStateStatus } from 'react-native';

/** "active" whenever the app is in the foreground. */
export function onAppState(handler: (state: AppStateStatus) => void) {
  const subscription = AppState.addEventListener('change', handler);
  return () => subscription.remove();
}
