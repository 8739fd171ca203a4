import '@/core/global/G';
import '@/system/modals/modalRegistrations';
import '@/system/notifications/notificationRegistrations';
import { Suspense, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getInitDataSentryConfig } from '@/core/init-data/selectors';
import { lazyPart } from '@/core/lazyPart';
import { useWebSocketRoom } from '@/core/realtime/hooks';
import { AppRouter } from '@/core/routing/Router';
import { checkVantorMirrorsAction } from '@/core/vantor/actions';
import { onAppState } from '@/platform/appState';
import { setCrashReportTag, startCrashReports } from '@/platform/crashReports';
import { checkForUpdate } from '@/platform/scriptUpdate';
import { AppContext, CryptoContext } from '@/shell/context';
import { SplashScreen } from '@/shell/splash';
import { ModalList } from '@/system/modals/ModalList';
import { ESystemModalNames, sagaSystemModal } from '@/system/modals/system/modals';
import { NotificationList } from '@/system/notifications/NotificationList';
import { ErrorBoundary } from '@/ui/feedback';

const MIRROR_CHECK_DELAY = 10_000;

const loadRoutes = async () => (await import('@/shell/routes')).Routes;
const Routes = lazyPart(loadRoutes);

// Begins at once, while the splash waits for the server.
loadRoutes().catch(() => {});

export default function App() {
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
                <ModalList />
                <NotificationList />
                <Routes />
              </ErrorBoundary>
            </AppRouter>
          </SplashScreen>
        </Suspense>
      </AppContext>
    </CryptoContext>
  );
}

/** Crash reports start when init data says where they go. */
function useCrashReports() {
  // By its values: every answer brings a new record.
  const { key, host, project } = useSelector(getInitDataSentryConfig) ?? {};
  useEffect(() => {
    if (!key || !host || !project) return;
    startCrashReports({ key, host, project });
    setCrashReportTag('native', true);
  }, [key, host, project]);
}

/** Offers a newer version of the app once, if there is one. An update service that fails is none. */
function useUpdateCheck() {
  const dispatch = useDispatch();
  useEffect(() => {
    checkForUpdate().then(
      (update) => update && dispatch(sagaSystemModal(ESystemModalNames.updateAvailableModal, { update })),
      () => {},
    );
  }, [dispatch]);
}

/** Some time after each return to the app, the reachable mirrors are reported. */
function useMirrorCheck() {
  const dispatch = useDispatch();
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const stop = onAppState((state) => {
      if (state !== 'active') return;
      clearTimeout(timer);
      timer = setTimeout(() => dispatch(checkVantorMirrorsAction()), MIRROR_CHECK_DELAY);
    });
    return () => {
      stop();
      clearTimeout(timer);
    };
  }, [dispatch]);
}
