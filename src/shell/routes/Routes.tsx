import type { Location } from 'history';
import { Suspense, useDeferredValue, useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { onboardingInit } from '@/_services/onboarding/actions';
import { loadAfterStart } from '@/app/later';
import { history } from '@/core/routing/history';
import { MatchedPlace, useLocation } from '@/core/routing/Router';
import { onPress } from '@/platform/outsidePress';
import { Layout } from '@/shell/layout/Layout';
import { useBackHandler } from '@/shell/useBackHandler';
import { Preloader } from '@/ui/feedback';
import { useCrashReportScope, useLastEnteredSection, useLocationMemory, useRouteInputs } from './hooks';
import { matchRoute, type RouteInputs } from './matchRoute';
import { getScreen } from './screens';

/** Leaves the first page's own pictures and data their turn. */
const FEATURES_DELAY = 3000;

/** Shows the screen of the current path inside the layout. */
export function Routes() {
  const dispatch = useDispatch();
  const location = useLocation();
  const { inputs, version } = useRouteInputs();

  // The page that is open stays until the next one has loaded.
  const { route, key, ...place } = useDeferredValue(getPlace(location, inputs, version));
  const Screen = getScreen(route.screen);

  useLastEnteredSection(route);
  useLocationMemory();
  useCrashReportScope();
  useBackHandler(() => history.goBack());
  useEffect(() => {
    dispatch(onboardingInit());
  }, [dispatch]);
  useEffect(() => {
    const timer = setTimeout(loadAfterStart, FEATURES_DELAY);
    // What a press asks for may be the work of a feature that is still to come.
    const stop = onPress(loadAfterStart);
    return () => {
      clearTimeout(timer);
      stop();
    };
  }, []);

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
