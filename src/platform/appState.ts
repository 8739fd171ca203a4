import { AppState, type AppStateStatus } from 'react-native';

/** Calls the handler with every change of the app's state: "active" means in the foreground. */
export function onAppState(handler: (state: AppStateStatus) => void) {
  const subscription = AppState.addEventListener('change', handler);
  return () => subscription.remove();
}

export const isInBackground = () => AppState.currentState === 'background';
