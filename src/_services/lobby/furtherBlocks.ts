import { lazyPart } from '@/core/lazyPart';

/** What stands below a lobby's first screenful; one request brings it all. */
const load = () => import('./below');

export const HomepageTournamentsSlider = lazyPart(async () => (await load()).HomepageTournamentsSlider);
export const JackpotsWidgets = lazyPart(async () => (await load()).JackpotsWidgets);
export const MyTopWins = lazyPart(async () => (await load()).MyTopWins);
