import { call, put, select } from 'typed-redux-saga';
import { getInitDataCurrentJsApi } from '@/core/init-data/selectors';
import { logError } from '@/core/log';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { context } from '@/core/saga/context';
import { takeNewest } from '@/core/saga/watchers';
import { getFooterAction, setFooterAction, setFooterStatusAction } from './actions';

export function* footerSaga() {
  yield* takeNewest(getFooterAction, getFooterSaga, { acrossPlayers: true });
}

function* getFooterSaga() {
  try {
    const { Footer } = yield* context('API');
    const { footer_data: path } = yield* select(getInitDataCurrentJsApi);
    const footer = yield* call(() => (path ? Footer.getFooterDataRaw(path) : Footer.getFooterData()));
    yield* put(setFooterAction(footer));
    yield* put(setFooterStatusAction(ERequestStatus.FULFILLED));
  } catch (error) {
    logError('serverMessage500', 'Footer loading error ', error instanceof Error ? error.message : error);
    yield* put(setFooterStatusAction(ERequestStatus.REJECTED));
  }
}
