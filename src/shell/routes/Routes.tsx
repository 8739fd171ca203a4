import { Suspense, useDeferredValue, useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { onboardingInit } from '@/_services/onboarding/actions';
import { historyInstance } from '@/core/routing/history';
import { RouteParamsProvider } from '@/core/routing/params';
import { useLocation } from '@/core/routing/Router';
import { Layout } from '@/shell/layout/Layout';
import { useBackHandler } from '@/shell/useBackHandler';
import { Preloader } from '@/ui/feedback';
import { useCrashReportScope, useLastEnteredSection, useLocationMemory, useRouteInputs } from './hooks';
import { matchRoute, type RouteInputs } from './matchRoute';
import { preloadScreens, screens } from './screens';

/** Leaves the first page's own pictures and data their turn. */
const PRELOAD_DELAY = 3000;

/** Shows the screen of the current path inside the layout. */
export function Routes() {
  const dispatch = useDispatch();
  const { pathname } = useLocation();
  const { inputs, version } = useRouteInputs();

  // The page that is open stays until the next one has loaded.
  const { route, key } = useDeferredValue(getPlace(pathname, inputs, version));
  const Screen = screens[route.screen];

  useLastEnteredSection(route);
  useLocationMemory();
  useCrashReportScope();
  useBackHandler(() => historyInstance.instance.goBack());
  useEffect(() => {
    dispatch(onboardingInit());
  }, [dispatch]);
  useEffect(() => {
    const timer = setTimeout(preloadScreens, PRELOAD_DELAY);
    return () => clearTimeout(timer);
  }, []);

  return (
    <Layout>
      <Suspense fallback={<Preloader />}>
        <RouteParamsProvider params={route.params}>
          <Screen key={key} />
        </RouteParamsProvider>
      </Suspense>
    </Layout>
  );
}

/** A new key makes the screen start over. */
function getPlace(pathname: string, inputs: RouteInputs, version: string) {
  const route = matchRoute(pathname, inputs);
  return { route, key: route.goesOn ? route.screen : `${route.screen} ${version}` };
}
