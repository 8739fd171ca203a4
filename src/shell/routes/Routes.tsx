import { Suspense, useDeferredValue, useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useLocation } from 'react-router';
import { onboardingInit } from '@/core/onboarding/actions';
import { historyInstance } from '@/core/routing/history';
import { RouteParamsProvider } from '@/core/routing/params';
import { Layout } from '@/shell/layout/Layout';
import { useBackHandler } from '@/shell/useBackHandler';
import { Preloader } from '@/ui/feedback';
import { useCrashReportScope, useLastEnteredSection, useLocationMemory, useRouteInputs } from './hooks';
import { matchRoute } from './matchRoute';
import { preloadScreens, screens } from './screens';

/** Shows the screen of the current path inside the layout. */
export function Routes() {
  const dispatch = useDispatch();
  const { pathname } = useLocation();
  const { inputs, version } = useRouteInputs();

  // The page that is open stays until the next one has loaded.
  const route = useDeferredValue(matchRoute(pathname, inputs));
  const Screen = screens[route.screen];

  useLastEnteredSection(route);
  useLocationMemory();
  useCrashReportScope();
  useBackHandler(() => historyInstance.instance.goBack());
  useEffect(() => {
    dispatch(onboardingInit());
    preloadScreens();
  }, [dispatch]);

  return (
    <Layout>
      <Suspense fallback={<Preloader />}>
        <RouteParamsProvider params={route.params}>
          <Screen key={route.goesOn ? route.screen : `${route.screen} ${version}`} />
        </RouteParamsProvider>
      </Suspense>
    </Layout>
  );
}
