import type { Location } from 'history';
import { createContext, type ReactNode, useContext, useSyncExternalStore } from 'react';
import { history } from './history';
import { type RouteParams, RouteParamsProvider } from './params';

const LocationContext = createContext<Location | undefined>(undefined);

/** Provides the current location of the shared history. */
export function AppRouter({ children }: { children: ReactNode }) {
  const location = useSyncExternalStore(history.listen, () => history.location);
  return <LocationContext value={location}>{children}</LocationContext>;
}

interface MatchedLocationProps {
  location: Location;
  params: RouteParams;
  children: ReactNode;
}

/**
 * Provides the location and parameters that a page was matched for. They stay the same while the next page is loading.
 */
export function MatchedLocation({ location, params, children }: MatchedLocationProps) {
  return (
    <LocationContext value={location}>
      <RouteParamsProvider params={params}>{children}</RouteParamsProvider>
    </LocationContext>
  );
}

/**
 * Returns the location of the component's page. `history.location` changes earlier, before the next page has loaded.
 */
export function useLocation() {
  const location = useContext(LocationContext);
  if (!location) throw new Error('There is no AppRouter above');
  return location;
}
