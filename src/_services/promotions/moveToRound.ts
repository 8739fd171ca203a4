import { go } from '@/core/routing/history';
import { matchPath } from '@/core/routing/matchPath';
import { context } from '@/core/saga/context';

/**
 * A link may name a competition without a date: then the server chooses the round, and its page takes the place of the
 * one that waited for it. Whoever has left that page stays where they are.
 */
export function* moveToRound(area: 'tournaments' | 'lotteries', slug: string, round: string) {
  const { instance: history } = yield* context('history');
  const { pathname } = history.location;
  const place = matchPath(`/${area}/:slug`, pathname) ?? matchPath(`/:lang/${area}/:slug`, pathname);
  if (place?.slug === slug) go(`/${area}/${round}`, { replace: true });
}
