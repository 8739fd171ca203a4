import { Suspense } from 'react';
import { preloadedLazy } from '@/core/lazyPart';
import { useWebSocketRoom } from '@/core/realtime/hooks';
import { AppRouter } from '@/core/routing/Router';
import { AppContext, CryptoContext } from '@/shell/context';
import { ModalPublisherRoute } from '@/shell/ModalPublisherRoute';
import { initDataRequested, SplashScreen } from '@/shell/splash';
import { ErrorBoundary } from '@/ui/feedback';
import { Layers } from '@/ui/layers';
import { useCrashReports, useMirrorCheck, useUpdateCheck } from './hooks';
import { Popups } from './Popups';

// Loads at the start, but the request for init data goes first.
const Routes = preloadedLazy(async () => {
  await initDataRequested;
  return (await import('@/shell/routes')).Routes;
});

export default function App() {
  // `false`: never leaves the room, because many pages need the rates.
  useWebSocketRoom('exchange_rates', false);
  useCrashReports();
  useUpdateCheck();
  useMirrorCheck();

  return (
    <CryptoContext>
      <AppContext>
        <Suspense>
          <SplashScreen>
            <AppRouter>
              <ErrorBoundary>
                <ModalPublisherRoute />
                <Popups />
                <Layers />
                <Routes />
              </ErrorBoundary>
            </AppRouter>
          </SplashScreen>
        </Suspense>
      </AppContext>
    </CryptoContext>
  );
}
