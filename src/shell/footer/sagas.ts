/*
 * Loads the footer on `getFooterAction` and puts the result into the state, while `takeNewest`
 * receives the action that stores the request's status.
 */
import { call, put, select } from 'typed-redux-saga';
import { getInitDataCurrentJsApi } from '@/core/init-data/selectors';
import { context } from '@/core/saga/context';
import { takeNewest } from '@/core/saga/watchers';
import { getFooterAction, setFooterAction, setFooterStatusAction } from './actions';

export function* footerSaga() {
  yield* takeNewest(getFooterAction, getFooterSaga, { storeStatus: setFooterStatusAction, survivesPlayerChange: true });
}

function* getFooterSaga() {
  const { Footer } = yield* context('API');
  const { footer_data: path } = yield* select(getInitDataCurrentJsApi);
  // An address from init data takes precedence over the API's default path. If the call throws, no
  // data is put, so the earlier footer stays.
  yield* put(setFooterAction(yield* call(() => (path ? Footer.getFooterDataRaw(path) : Footer.getFooterData()))));
}
