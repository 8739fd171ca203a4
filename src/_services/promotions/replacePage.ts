import { go } from '@/core/routing/history';
import { matchPath } from '@/core/routing/matchPath';
import { context } from '@/core/saga/context';

/** Without a date, the server chooses the round. */
interface CompetitionRoute {
  area: 'tournaments' | 'contests' | 'lotteries';
  slug: string;
  date?: string;
}

/** Redirects from a competition's page, unless the player has left it in the meantime. */
export function* replacePage({ area, slug, date }: CompetitionRoute, to: string) {
  const { instance: history } = yield* context('history');
  const { pathname } = history.location;
  const pattern = date ? `/${area}/:slug/:date/*` : getPatternWithoutDate(area);
  const current = matchPath(pattern, pathname) ?? matchPath(`/:lang${pattern}`, pathname);
  if (current?.slug === slug && current.date === date) go(to, { replace: true });
}

/** A date after the slug opens another page in tournaments and lotteries. Contests have no dates. */
const getPatternWithoutDate = (area: CompetitionRoute['area']) =>
  area === 'contests' ? '/contests/:slug/*' : `/${area}/:slug`;

export const showNotFound = (route: CompetitionRoute) => replacePage(route, '/page404');
