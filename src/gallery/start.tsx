// Installs missing platform features, so it has to come first.
import 'expo';
import { type ReactNode, useEffect, useSyncExternalStore } from 'react';
import { AppRegistry } from 'react-native';
import { Provider, useDispatch } from 'react-redux';
import { setApiUrl } from '@/core/global/apiUrl';
import { updateSystemLang } from '@/core/language/actions';
import { useLang } from '@/core/language/hooks';
import { logFailure } from '@/core/log';
import { AnyPressProvider } from '@/platform/anyPress';
import { onBackPress } from '@/platform/backButton';
import { localServer } from '@/platform/localServer';
import { normalizePresses } from '@/platform/presses';
import { Gallery, isGalleryPage } from './Gallery';

/** Starts the gallery of UI components, which the local server's console shows at `/console/gallery/#Buttons`. */
async function start() {
  // Some of these modules read the server's address while they load, so the imports follow `setApiUrl`.
  setApiUrl(localServer);
  const { default: store } = await import('@/app/store');
  const { getInitDataAction } = await import('@/core/init-data/actions');
  const { AppContext } = await import('@/shell/context');
  const { AppRouter } = await import('@/core/routing/Router');
  const { ModalList } = await import('@/system/modals/ModalList');
  const { Layers } = await import('@/ui/layers');
  store.dispatch(getInitDataAction({}));
  normalizePresses();
  // Prepares the browser's history with the first press, as the app's pages do. A modal's own handler would be too late.
  onBackPress(() => false);

  mount(
    <AnyPressProvider>
      <Provider store={store}>
        <AppContext>
          <AppRouter>
            <ModalList />
            <Layers />
            <RoutedGallery />
          </AppRouter>
        </AppContext>
      </Provider>
    </AnyPressProvider>,
  );
}

function mount(content: ReactNode) {
  AppRegistry.registerComponent('gallery', () => () => content);
  AppRegistry.runApplication('gallery', { rootTag: document.getElementById('root') });
}

function RoutedGallery() {
  useLoadTranslations();
  const title = useSyncExternalStore(subscribeToHash, () => location.hash.slice(1));
  return (
    <Gallery
      page={isGalleryPage(title) ? title : 'Typography'}
      onOpen={(page) => {
        // Adds no history entry, since the browser's "back" stands for the phone's back button.
        history.replaceState(null, '', `#${page}`);
        dispatchEvent(new Event('hashchange'));
      }}
    />
  );
}

function useLoadTranslations() {
  const dispatch = useDispatch();
  const lang = useLang();
  useEffect(() => {
    if (lang) dispatch(updateSystemLang({ lang, sendRequest: false, notCheckSection: true }));
  }, [dispatch, lang]);
}

function subscribeToHash(onChange: () => void) {
  addEventListener('hashchange', onChange);
  return () => removeEventListener('hashchange', onChange);
}

start().catch(logFailure);
