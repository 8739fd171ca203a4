import { BackHandler } from 'react-native';
import { logFailure } from '@/core/log';
import { onAppState } from './appState';
import { restartApp } from './scriptUpdate';

/** Closes the app. Android only moves it to the background, so it restarts when the player returns. */
export function endApp() {
  onAppState((state) => {
    if (state === 'active') restartApp().catch(logFailure);
  });
  BackHandler.exitApp();
}
