import { type ReactNode, useSyncExternalStore } from 'react';
import { Router } from 'react-router';
import { historyInstance } from './history';

/** Lets the screens below it read the place of the shared history. */
export function AppRouter({ children }: { children: ReactNode }) {
  const history = historyInstance.instance;
  const location = useSyncExternalStore(history.listen, () => history.location);

  return (
    <Router location={location} navigator={history}>
      {children}
    </Router>
  );
}
