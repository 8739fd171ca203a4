import { call, put, select } from 'typed-redux-saga';
import { getParserValues } from '@/core/media/selectors';
import { context } from '@/core/saga/context';
import {
  type getContestsByGameSlugs,
  type getTournamentsByGamesSlugs,
  setContestsByGameSlugs,
  setTournamentsByGamesSlugs,
} from '../actions';
import { parseContestsByGameSlugs, parseTournamentsAndLeaderBoards } from '../parsers';

export function* getTournamentsByGamesSlugsSaga({ slugs }: ReturnType<typeof getTournamentsByGamesSlugs>) {
  const { Game } = yield* context('API');
  const result = yield* call(() => Game.getTournamentsAndLeaderBoards(slugs));
  const values = yield* select(getParserValues);
  yield* put(setTournamentsByGamesSlugs(slugs, parseTournamentsAndLeaderBoards(result, ...values)));
}

export function* getContestsByGameSlugsSaga({ slugs }: ReturnType<typeof getContestsByGameSlugs>) {
  const { Game } = yield* context('API');
  const result = yield* call(() => Game.getContestsByGameSlugs(slugs));
  const values = yield* select(getParserValues);
  yield* put(setContestsByGameSlugs(slugs, parseContestsByGameSlugs(result, ...values)));
}
