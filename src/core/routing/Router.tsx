import type { Location } from 'history';
import { createContext, type ReactNode, useContext, useSyncExternalStore } from 'react';
import { history } from './history';
import { type RouteParams, RouteParamsProvider } from './params';

const LocationContext = createContext<Location | undefined>(undefined);

/** Lets the screens below it read the place of the shared history. */
export function AppRouter({ children }: { children: ReactNode }) {
  const location = useSyncExternalStore(history.listen, () => history.location);
  return <LocationContext value={location}>{children}</LocationContext>;
}

interface MatchedPlaceProps {
  location: Location;
  params: RouteParams;
  children: ReactNode;
}

/** A screen reads the place that it was chosen for, also while the next one is still loading. */
export function MatchedPlace({ location, params, children }: MatchedPlaceProps) {
  return (
    <LocationContext value={location}>
      <RouteParamsProvider params={params}>{children}</RouteParamsProvider>
    </LocationContext>
  );
}

/** Where the player is. It is the same for all that is drawn together. */
export function useLocation() {
  const location = useContext(LocationContext);
  if (!location) throw new Error('There is no AppRouter above');
  return location;
}
