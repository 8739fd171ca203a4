import type { ComponentType } from 'react';
import { type LateName, type LatePart, later } from '@/app/later';
import { earlyPart } from '@/core/lazyPart';

/** Nearly always the first page. */
const CasinoHomePage = earlyPart(async () => (await import('@/_services/lobby/screens/CasinoHomePage')).CasinoHomePage);

/** A page that loads after the start; a window or an alert couldn't be drawn without more. */
type LatePage = { [Name in LateName]: LatePart[Name] extends ComponentType ? Name : never }[LateName];

export type ScreenName = 'CasinoHomePage' | LatePage;

const screens: { [Name in ScreenName]?: ComponentType } = { CasinoHomePage };

/** The screen that the route table names. */
export const getScreen = (name: ScreenName) => (screens[name] ??= later(name as LatePage));
