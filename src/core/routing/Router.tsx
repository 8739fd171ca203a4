import type { Location } from 'history';
import { createContext, type ReactNode, useContext, useSyncExternalStore } from 'react';
import { history } from './history';
import { type RouteParams, RouteParamsProvider } from './params';

const LocationContext = createContext<Location | undefined>(undefined);

export function AppRouter({ children }: { children: ReactNode }) {
  const location = useSyncExternalStore(history.listen, () => history.location);
  return <LocationContext value={location}>{children}</LocationContext>;
}

interface MatchedLocationProps {
  location: Location;
  params: RouteParams;
  children: ReactNode;
}

/** Keeps a page's location and parameters while the next page is loading. */
export function MatchedLocation({ location, params, children }: MatchedLocationProps) {
  return (
    <LocationContext value={location}>
      <RouteParamsProvider params={params}>{children}</RouteParamsProvider>
    </LocationContext>
  );
}

/** Returns the location of the component's page. `history.location` may already be that of the next page. */
export function useLocation() {
  const location = useContext(LocationContext);
  if (!location) throw new Error('There is no AppRouter above');
  return location;
}
