import { go } from '@/core/routing/history';
import { matchPath } from '@/core/routing/matchPath';
import { context } from '@/core/saga/context';

/** A competition's page, by its path. A link may name it without a date: then the server chooses the round. */
interface Place {
  area: 'tournaments' | 'contests' | 'lotteries';
  slug: string;
  date?: string;
}

/** Puts another page in the place of the one that waited for an answer. Whoever has left that one stays where they are. */
export function* moveOn({ area, slug, date }: Place, to: string) {
  const { instance: history } = yield* context('history');
  const { pathname } = history.location;
  const rest = { tournaments: '', contests: '/*', lotteries: '' }[area];
  const pattern = `/${area}/:slug${date ? '/:date/*' : rest}`;
  const here = matchPath(pattern, pathname) ?? matchPath(`/:lang${pattern}`, pathname);
  if (here?.slug === slug && here.date === date) go(to, { replace: true });
}

/** For an address that names no competition, or a round that never was. */
export const tellNowhere = (place: Place) => moveOn(place, '/page404');
