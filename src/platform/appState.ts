import { AppState, type AppStateStatus } from 'react-native';

/** Calls the handler with every change of the app's state: "active" means in the foreground. */
export function onAppState(handler: (state: AppStateStatus) => void) {
  const subscription = AppState.addEventListener('change', handler);
  return () => subscription.remove();
}

export const isInBackground = () => AppState.currentState === 'background';

/**
 * Waits until the player returns to the app. This comes before overdue timers: Android pauses all timers in the
 * background, and runs the overdue ones right after the return.
 */
export const waitForReturn = () =>
  new Promise<void>((resolve) => {
    const stop = onAppState((state) => {
      if (state !== 'active') return;
      stop();
      resolve();
    });
  });
