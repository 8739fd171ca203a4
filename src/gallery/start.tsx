// Installs what the platform lacks, so it comes first.
import 'expo';
import { type ReactNode, useEffect, useSyncExternalStore } from 'react';
import { AppRegistry } from 'react-native';
import { Provider, useDispatch } from 'react-redux';
import { setApiUrl } from '@/core/global/apiUrl';
import { updateSystemLang } from '@/core/language/actions';
import { useLang } from '@/core/language/hooks';
import { logFailure } from '@/core/log';
import { AnyPressProvider } from '@/platform/anyPress';
import { localServer } from '@/platform/localServer';
import { normalizePresses } from '@/platform/presses';
import { Gallery, isGalleryPage } from './Gallery';

/**
 * The gallery's own entry, with the app's store and theme around it. Only the local server's console shows it, at
 * `/console/gallery/#Buttons`; the players' app has no way here.
 */
async function start() {
  setApiUrl(localServer);
  await import('@/core/global/G');
  const { default: store } = await import('@/app/store');
  const { getInitDataAction } = await import('@/core/init-data/actions');
  const { AppContext } = await import('@/shell/context');
  const { AppRouter } = await import('@/core/routing/Router');
  const { ModalList } = await import('@/system/modals/ModalList');
  const { Layers } = await import('@/ui/layers');
  store.dispatch(getInitDataAction({}));
  normalizePresses();

  show(
    <AnyPressProvider>
      <Provider store={store}>
        <AppContext>
          <AppRouter>
            <ModalList />
            <Layers />
            <GalleryAtAddress />
          </AppRouter>
        </AppContext>
      </Provider>
    </AnyPressProvider>,
  );
}

function show(content: ReactNode) {
  AppRegistry.registerComponent('gallery', () => () => content);
  AppRegistry.runApplication('gallery', { rootTag: document.getElementById('root') });
}

/** The page's name stands in the address, so that a link, a reload and a test come to it. */
function GalleryAtAddress() {
  useConsoleLanguage();
  const title = useSyncExternalStore(listen, () => location.hash.slice(1));
  return (
    <Gallery
      page={isGalleryPage(title) ? title : 'Type'}
      onOpen={(page) => {
        // A new entry in the browser's history would look like a press of its back button.
        history.replaceState(null, '', `#${page}`);
        dispatchEvent(new Event('hashchange'));
      }}
    />
  );
}

/** The texts stand in the language that is chosen on the console. */
function useConsoleLanguage() {
  const dispatch = useDispatch();
  const lang = useLang();
  useEffect(() => {
    if (lang) dispatch(updateSystemLang({ lang, sendRequest: false, notCheckSection: true }));
  }, [dispatch, lang]);
}

function listen(changed: () => void) {
  addEventListener('hashchange', changed);
  return () => removeEventListener('hashchange', changed);
}

start().catch(logFailure);
