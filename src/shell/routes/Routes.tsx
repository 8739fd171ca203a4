import type { Location } from 'history';
import { Suspense, useDeferredValue, useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { onboardingInit } from '@/_services/gifts/onboarding/actions';
import { history } from '@/core/routing/history';
import { MatchedPlace, useLocation } from '@/core/routing/Router';
import { Layout } from '@/shell/layout/Layout';
import { Preloader } from '@/ui/feedback';
import { useBackHandler } from '@/ui/useBackHandler';
import { useCrashReportScope, useLastEnteredSection, useLocationMemory, useRouteInputs, useRouteTitle } from './hooks';
import { matchRoute, type RouteInputs } from './matchRoute';
import { getScreen } from './screens';

/** Shows the screen of the current path inside the layout. */
export function Routes() {
  const dispatch = useDispatch();
  const location = useLocation();
  const { inputs, version } = useRouteInputs();

  // The page that is open stays until the next one has loaded.
  const { route, key, ...place } = useDeferredValue(getPlace(location, inputs, version));
  const Screen = getScreen(route.screen);

  useRouteTitle(route);
  useLastEnteredSection(route);
  useLocationMemory();
  useCrashReportScope();
  useBackHandler(() => history.goBack());
  useEffect(() => {
    dispatch(onboardingInit());
  }, [dispatch]);

  return (
    <Layout>
      <Suspense fallback={<Preloader />}>
        <MatchedPlace location={place.location} params={route.params}>
          <Screen key={key} />
        </MatchedPlace>
      </Suspense>
    </Layout>
  );
}

/** A new key makes the screen start over. */
function getPlace(location: Location, inputs: RouteInputs, version: string) {
  const route = matchRoute(location.pathname, inputs);
  return { location, route, key: route.goesOn ? route.screen : `${route.screen} ${version}` };
}
