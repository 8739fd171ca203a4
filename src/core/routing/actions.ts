import type { To } from 'history';
import { defineAction } from '@/core/redux/defineAction';

export enum ESystemRouter {
  CHANGE = '@@router/CHANGE',
}

export interface RouteChange {
  /** The history operation; "init" marks the first place, which is there already. */
  action: 'push' | 'replace' | 'init';
  /** Where the player is; without it nothing moves. */
  prev?: { pathname: string; search: string };
  next: { location: To; state?: unknown };
}

/** A workflow's way to ask for a navigation whose query may say what to show on arrival. */
export const changeRoute = defineAction(ESystemRouter.CHANGE, ({ action, prev, next }: RouteChange) => ({
  action,
  prev,
  next,
}));
