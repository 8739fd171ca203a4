import type { To } from 'history';
import { defineAction } from '@/core/redux/defineAction';

export enum ESystemRouter {
  CHANGE = '@@router/CHANGE',
}

export interface RouteChange {
  /** The history operation. "init" is the first location, which needs no navigation. */
  action: 'push' | 'replace' | 'init';
  /** The current location. Required for a navigation. */
  prev?: { pathname: string; search: string };
  next: { location: To; state?: unknown };
}

/** Requests a navigation. The query may contain what to show on the new page. */
export const changeRoute = defineAction(ESystemRouter.CHANGE, ({ action, prev, next }: RouteChange) => ({
  action,
  prev,
  next,
}));
