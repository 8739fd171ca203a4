import type { Location } from 'history';
import { Suspense, useDeferredValue, useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { onboardingInit } from '@/_services/gifts/onboarding/actions';
import { history } from '@/core/routing/history';
import { MatchedLocation, useLocation } from '@/core/routing/Router';
import { Layout } from '@/shell/layout/Layout';
import { Preloader } from '@/ui/feedback';
import { useBackHandler } from '@/ui/useBackHandler';
import { useCrashReportScope, useLastEnteredSection, useLocationMemory, useRouteInputs, useRouteTitle } from './hooks';
import { matchRoute, type RouteInputs } from './matchRoute';
import { getScreen } from './screens';

/** How long the old page stays after a press on a link, in ms. Then a spinner replaces it. */
const MAX_DELAY = 400;

/** Renders the screen of the current path inside the layout. */
export function Routes() {
  const dispatch = useDispatch();
  const location = useLocation();
  const { inputs, version } = useRouteInputs();

  const next = getPlace(location, inputs, version);
  // The old page stays until the next one has loaded, or `MAX_DELAY` is over.
  const shown = useDeferredValue(next);
  const isLate = useIsLate(shown.key !== next.key);
  const { route, key, ...place } = isLate ? next : shown;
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
        <MatchedLocation location={place.location} params={route.params}>
          <Screen key={key} />
        </MatchedLocation>
      </Suspense>
    </Layout>
  );
}

function useIsLate(isWaiting: boolean) {
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => setLate(true), MAX_DELAY);
    return () => {
      clearTimeout(timer);
      setLate(false);
    };
  }, [isWaiting]);
  return isLate;
}

/** Returns the route of a location. Its `key` remounts the screen when it changes. */
function getPlace(location: Location, inputs: RouteInputs, version: string) {
  const route = matchRoute(location.pathname, inputs);
  return { location, route, key: route.goesOn ? route.screen : `${route.screen} ${version}` };
}
