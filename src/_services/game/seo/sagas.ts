/*
 * Turns the two kinds of SEO request into API calls and puts the responses into the store. A
 * request status is stored for game content but not for page metadata.
 */
import { call, put } from 'typed-redux-saga';
import { context } from '@/core/saga/context';
import { takeNewest } from '@/core/saga/watchers';
import {
  getGameSEODataAction,
  getSEODataAction,
  setGameSEODataAction,
  setGameSeoDataRequestStatusAction,
  setSEODataAction,
} from './actions';

/** SEO data doesn't depend on the player, so a sign-in doesn't cancel its requests. */
export function* seoSaga() {
  yield* takeNewest(getSEODataAction, getSeoDataSaga, { survivesPlayerChange: true });
  yield* takeNewest(getGameSEODataAction, getGameSeoDataSaga, {
    storeStatus: setGameSeoDataRequestStatusAction,
    survivesPlayerChange: true,
  });
}

function* getSeoDataSaga({ props }: ReturnType<typeof getSEODataAction>) {
  const { SEO } = yield* context('API');
  yield* put(setSEODataAction(yield* call(() => SEO.getSEOData(props))));
}

/**
 * The requested id goes along with the response, so the content is filed under its own game even
 * if the visitor has opened another one in the meantime.
 */
function* getGameSeoDataSaga({ gId }: ReturnType<typeof getGameSEODataAction>) {
  const { SEO } = yield* context('API');
  yield* put(setGameSEODataAction(gId, yield* call(() => SEO.getGameSEOPageData(gId))));
}
