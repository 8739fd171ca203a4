/*
 * Loads a page of game rounds when asked and puts it in the store.
 */
import { call, put } from 'typed-redux-saga';
import { context } from '@/core/saga/context';
import { takeNewest } from '@/core/saga/watchers';
import { getHistoryGames, setHistoryGames, setHistoryGamesStatus } from './actions';

export function* getHistoryGamesSaga() {
  // The request function sets no status itself: the watcher gets the action for it, and the
  // reducer marks success when the games arrive.
  yield* takeNewest(getHistoryGames, getHistoryGamesRequest, { storeStatus: setHistoryGamesStatus });
}

function* getHistoryGamesRequest({ requestParams }: ReturnType<typeof getHistoryGames>) {
  const { ProfileHistoryGames } = yield* context('API');
  const { games, pageCount } = yield* call(() => ProfileHistoryGames.getGames(requestParams));
  yield* put(setHistoryGames(games, pageCount));
}
