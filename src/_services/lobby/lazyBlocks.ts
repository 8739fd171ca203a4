import { lazyPart } from '@/core/lazyPart';

/** Widgets below the fold. They share one bundle. */
const load = () => import('./belowFold');

export const HomepageTournamentsSlider = lazyPart(async () => (await load()).HomepageTournamentsSlider);
export const JackpotsWidgets = lazyPart(async () => (await load()).JackpotsWidgets);
export const MyTopWins = lazyPart(async () => (await load()).MyTopWins);
