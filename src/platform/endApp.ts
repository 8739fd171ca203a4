import { BackHandler } from 'react-native';
import { logFailure } from '@/core/log';
import { onAppState } from './appState';
import { restartApp } from './scriptUpdate';

/** The phone only puts the app into the background; when the player comes back, it starts over. */
export function endApp() {
  onAppState((state) => {
    if (state === 'active') restartApp().catch(logFailure);
  });
  BackHandler.exitApp();
}
