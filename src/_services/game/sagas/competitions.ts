/*
 * Fetches the tournaments and contests of the given games, parses them with the current media
 * settings and puts them in the store. Errors aren't caught here, but reach the `onError` of the
 * watchers in `gameSaga`.
 */
import { call, put, select } from 'typed-redux-saga';
import { type getContestsByGameSlugs, setContestsByGameSlugs } from '@/_services/contests/actions';
import { type getTournamentsByGamesSlugs, setTournamentsByGamesSlugs } from '@/_services/tournaments/actions';
import { getMediaSettings } from '@/core/media/selectors';
import { context } from '@/core/saga/context';
import { parseContestsByGameSlugs, parseTournamentsAndLeaderBoards } from '../parsers';

export function* getTournamentsByGamesSlugsSaga({ slugs }: ReturnType<typeof getTournamentsByGamesSlugs>) {
  const { Game } = yield* context('API');
  const result = yield* call(() => Game.getTournamentsAndLeaderBoards(slugs));
  // Read after the response, so that a change of settings during the request is taken into
  // account.
  const { mediaUrl, layoutVersion, sportUrl } = yield* select(getMediaSettings);
  yield* put(
    setTournamentsByGamesSlugs(slugs, parseTournamentsAndLeaderBoards(result, mediaUrl, layoutVersion, sportUrl)),
  );
}

/**
 * The requested `slugs` go along with the result, which lets the reducer store an empty list for a
 * game without contests.
 */
export function* getContestsByGameSlugsSaga({ slugs }: ReturnType<typeof getContestsByGameSlugs>) {
  const { Game } = yield* context('API');
  const result = yield* call(() => Game.getContestsByGameSlugs(slugs));
  const { mediaUrl, layoutVersion, sportUrl } = yield* select(getMediaSettings);
  yield* put(setContestsByGameSlugs(slugs, parseContestsByGameSlugs(result, mediaUrl, layoutVersion, sportUrl)));
}
