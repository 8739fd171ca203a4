/*
 * Chooses the screen for the current location and renders it within the layout. While a new screen
 * loads, the previous page stays until `useIsLate` reports that the wait is too long, and then the
 * preloader takes its place. The layout, the title and the remembered section follow the page that
 * is shown, not the one requested.
 */
import type { Location } from 'history';
import { Suspense, useDeferredValue, useEffect, useState } from 'react';
import { Platform } from 'react-native';
import { useDispatch } from 'react-redux';
import { onboardingInit } from '@/_services/gifts/onboarding/actions';
import { history } from '@/core/routing/history';
import { MatchedLocation, useLocation } from '@/core/routing/Router';
import { Layout } from '@/shell/layout/Layout';
import { Preloader } from '@/ui/feedback';
import { BackHandler } from '@/ui/useBackHandler';
import { useIsFieldMissing } from '../useMissingField';
import {
  useCrashReportScope,
  useRememberPage,
  useRememberSection,
  useRouteConditions,
  useRouteTitle,
  useSkipVisitorPages,
} from './hooks';
import { matchRoute, type RouteConditions } from './matchRoute';
import { getScreen } from './screens';

/** How long the previous page stays while the next one loads, in ms. */
const MAX_DELAY = 400;

export function Routes() {
  const dispatch = useDispatch();
  const location = useLocation();
  const { conditions, remountKey } = useRouteConditions();

  const requestedPage = getPage(location, conditions, remountKey);
  // Remains the previous page until the requested one has loaded.
  const loadedPage = useDeferredValue(requestedPage);
  // Compares keys, since `getPage` returns a new object at each call even for the same page.
  const isLate = useIsLate(loadedPage.key !== requestedPage.key);
  const page = isLate ? requestedPage : loadedPage;
  const { route } = page;
  const Screen = getScreen(route.screen);

  useRouteTitle(route);
  useRememberSection(route);
  useRememberPage();
  useSkipVisitorPages(conditions, useIsFieldMissing());
  useCrashReportScope();
  useEffect(() => {
    dispatch(onboardingInit());
  }, [dispatch]);

  return (
    <>
      <BackHandler onPress={goBack} />
      <Layout location={page.location}>
        <Suspense fallback={<Preloader />}>
          <MatchedLocation location={page.location} params={route.params}>
            <Screen key={page.key} />
          </MatchedLocation>
        </Suspense>
      </Layout>
    </>
  );
}

/** On phones, the app stays open at its first page. A browser returns to the website before. */
const goBack = () => history.goBack() || Platform.OS !== 'web';

function useIsLate(isWaiting: boolean) {
  const [isLate, setLate] = useState(false);
  // A page that loads in 150 ms ends the wait before the timer fires and replaces the old one
  // directly. With 900 ms, the preloader shows from about 400 on. Another navigation to an
  // unloaded page during the wait doesn't restart the timer, as `isWaiting` stays true.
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

function getPage(location: Location, conditions: RouteConditions, remountKey: string) {
  const route = matchRoute(location.pathname, conditions);
  // A change of player or language alters `remountKey` and so gives a fresh screen. Parameters are
  // not part of the key: `/casino/slots` and `/casino/top` share one `FiltersPage`.
  return { location, route, key: route.staysMounted ? route.screen : `${route.screen} ${remountKey}` };
}
