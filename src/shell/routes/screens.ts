import type { ComponentType } from 'react';
import { type LateName, type LatePart, lateComponent } from '@/app/loadAfterStart';
import { preloadedLazy } from '@/core/lazyPart';
import type { ScreenName } from './matchRoute';

/** In most cases the first page. */
const CasinoHomePage = preloadedLazy(
  async () => (await import('@/_services/lobby/screens/CasinoHomePage')).CasinoHomePage,
);

/** Pages that load after the start. Excludes modals and alerts, which require props. */
type LatePage = { [Name in LateName]: LatePart[Name] extends ComponentType ? Name : never }[LateName];

const screens: { [Name in ScreenName]?: ComponentType } = { CasinoHomePage };

/** Returns the component for a screen name of the route table. */
export const getScreen = (name: ScreenName) =>
  (screens[name] ??= lateComponent(name satisfies LatePage | 'CasinoHomePage' as LatePage));
