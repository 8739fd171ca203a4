import { history } from './history';

/** Pages that come between a player and the place they want, such as the sign-in, keep that place in their state. */
export const wantedPlace = ({ state }: { state?: unknown } = history.location) =>
  (state as { nextPathName?: string } | null | undefined)?.nextPathName;
