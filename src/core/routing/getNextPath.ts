import { history } from './history';

/** Returns the page to open after an intermediate one, such as the sign-in. */
export const getNextPath = ({ state }: { state?: unknown } = history.location) =>
  (state as { nextPathName?: string } | null | undefined)?.nextPathName;

/**
 * Returns the state with which the current page opens the sign-in. After it, the app returns to the last stored page, so
 * game pages, which aren't stored, pass their path.
 */
export function getSignInState() {
  const { pathname, search, state } = history.location;
  return pathname.includes('/game/') ? { nextPathName: pathname + search } : state;
}
