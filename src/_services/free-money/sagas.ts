import { call, put, select } from 'typed-redux-saga';
import { noteFailure } from '@/_services/promotions/failures';
import { getParserValues } from '@/core/media/selectors';
import { context } from '@/core/saga/context';
import { takeNewest } from '@/core/saga/watchers';
import { getFreeMoneyWidgets, setFreeMoneyWidgets } from './actions';
import { parseFreeMoneyWidgets } from './parsers';

export function* freeMoneySaga() {
  yield* getFreeMoneySaga();
}

function* getFreeMoneySaga() {
  yield* takeNewest(getFreeMoneyWidgets, loadFreeMoney, { status: noteFailure });
}

function* loadFreeMoney() {
  const { FreeMoney } = yield* context('API');
  const list = yield* call(() => FreeMoney.getFreeMoney());
  const [mediaUrl, layoutVersion] = yield* select(getParserValues);
  yield* put(setFreeMoneyWidgets(parseFreeMoneyWidgets(list, mediaUrl, layoutVersion)));
}
