/*
 * Loads the SEO content of one game on request and hands it to the store under the game's id.
 */
import { call, put } from 'typed-redux-saga';
import { context } from '@/core/saga/context';
import { takeNewest } from '@/core/saga/watchers';
import { getGameSEODataAction, setGameSEODataAction, setGameSeoDataRequestStatusAction } from './actions';

/** What is written for search engines is the same for everybody. */
export function* seoSaga() {
  yield* takeNewest(getGameSEODataAction, getGameSeoDataSaga, {
    status: setGameSeoDataRequestStatusAction,
    acrossPlayers: true,
  });
}

function* getGameSeoDataSaga({ gId }: ReturnType<typeof getGameSEODataAction>) {
  const { SEO } = yield* context('API');
  // The inner `call` is finished before `put` runs, so a failed request stores nothing.
  yield* put(setGameSEODataAction(gId, yield* call(() => SEO.getGameSEOPageData(gId))));
}
