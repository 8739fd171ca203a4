/*
 * Loads the referral bonus, resolves its banner and stores it. The watcher reports the request's
 * status, so the worker only handles data.
 */
import { call, put, select } from 'typed-redux-saga';
import { getInitDataMediaUrlSelector } from '@/core/init-data/selectors';
import { context } from '@/core/saga/context';
import { takeNewest } from '@/core/saga/watchers';
import { getFriendBonus, setFriendBonus, setFriendBonusRequestStatus } from './actions';
import { parseRefer } from './parsers';

export function* friendBonusSaga() {
  yield* takeNewest(getFriendBonus, getFriendBonusSaga, { storeStatus: setFriendBonusRequestStatus });
}

function* getFriendBonusSaga() {
  const { FriendBonus } = yield* context('API');
  const mediaUrl = yield* select(getInitDataMediaUrlSelector);
  // Throws if the response has an `error` key, so the data stored earlier is kept.
  const data = yield* call(() => FriendBonus.loadBonusData());
  yield* put(setFriendBonus(parseRefer(data, mediaUrl)));
}
