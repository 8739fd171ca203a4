import { type ReactNode, useEffect, useState } from 'react';
import { Provider } from 'react-redux';
import { getApiUrl } from '@/core/global/apiUrl';
import { loadPart } from '@/core/lazyPart';
import { logFailure } from '@/core/log';
import { showBlockingAlert } from '@/platform/alert';
import { endApp } from '@/platform/endApp';
import { hideNativeSplash } from '@/platform/nativeSplash';
import { waitForNetworkState } from '@/platform/reachability';
import { restartFromOfflineScreen } from '@/platform/scriptUpdate';
import { OfflineBeforeStart } from '@/shell/splash/OfflineBeforeStart';
import { chooseServer } from './chooseServer';

/** Chooses the server and then loads the app, because many modules read the server's URL when they load. */
export function PreApp() {
  const [screen, setScreen] = useState<ReactNode>(null);
  useEffect(() => {
    start(setScreen).catch(logFailure);
  }, []);
  return screen;
}

async function start(show: (screen: ReactNode) => void) {
  let wasOnline = false;
  // `headStart` may have chosen a server already. Otherwise repeats the choice once the network is up.
  while (!getApiUrl() && !(await chooseServer())) {
    const isOnline = await waitForNetworkState();
    // Servers that don't respond correctly are blocked in this country if the network was up before the choice, too. It
    // may have been away meanwhile, as in a tunnel.
    if (isOnline && wasOnline) return showCountryBlocked();
    if (!isOnline) {
      hideNativeSplash();
      show(<OfflineBeforeStart onRefresh={restartFromOfflineScreen} />);
      await waitForNetworkState({ up: true });
      show(null);
    }
    wasOnline = true;
  }

  show(await loadPart(loadApp));
}

async function loadApp() {
  const { default: store } = await import('./store');
  const { default: App } = await import('./App');
  return (
    <Provider store={store}>
      <App />
    </Provider>
  );
}

function showCountryBlocked() {
  hideNativeSplash();
  showBlockingAlert({
    title: 'Hello There!',
    message: 'We are so sorry but we do not allow visitors from your country.',
    button: 'Close',
    onPress: endApp,
  });
}
