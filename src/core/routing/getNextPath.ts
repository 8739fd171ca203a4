import { history } from './history';

/** Returns the page to open after an intermediate one, such as the sign-in. */
export const getNextPath = ({ state }: { state?: unknown } = history.location) =>
  (state as { nextPathName?: string } | null | undefined)?.nextPathName;
