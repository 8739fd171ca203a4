/*
 * Checks the mirrors when the action is dispatched: it fetches the list, requests every mirror at
 * once and sends the results back. Two times in local storage limit this, one for the last start
 * and one for the last finished report, so the limits also hold after a restart of the app.
 */
import { all, call, delay, race } from 'typed-redux-saga';
import { context } from '@/core/saga/context';
import { takeEach } from '@/core/saga/watchers';
import { ELocalStorageKeys } from '@/core/storage/keys';
import { localStorageManager } from '@/core/storage/localStorageManager';
import { checkVantorMirrorsAction } from './actions';
import type { MirrorsList } from './api';

// In ms.
const REPORT_INTERVAL = 3_600_000;
/**
 * Applies after a check that ended without a report, which the hourly limit doesn't cover.
 */
const MIN_RETRY_INTERVAL = 60_000;
const RESPONSE_TIMEOUT = 15_000;

export function* vantorSaga() {
  yield* takeEach(checkVantorMirrorsAction, checkVantorMirrorsSaga, { survivesPlayerChange: true });
}

/** Reports which of the server's mirrors this phone can reach, at most once an hour. */
function* checkVantorMirrorsSaga() {
  const wasReported = yield* isRecent(ELocalStorageKeys.VANTOR_LAST_CHECK, REPORT_INTERVAL);
  const wasStarted = yield* isRecent(ELocalStorageKeys.VANTOR_LAST_CHECK_STARTED, MIN_RETRY_INTERVAL);
  if (wasReported || wasStarted) return;
  // Stored before the first request, so that a failed request or an empty list also delays the
  // next try by a minute.
  yield* storeTime(ELocalStorageKeys.VANTOR_LAST_CHECK_STARTED);

  const { Vantor } = yield* context('API');
  const { data, token } = yield* call(() => Vantor.getMirrorsList());
  if (!data.length || !token) return;

  // The requests run side by side, so the timeouts don't add up: ten silent mirrors take 15 s, not
  // 150 s. The results keep the order of the list.
  const results = yield* all(data.map(checkMirrorSaga));
  yield* call(() => Vantor.setMirrorsListStatus(token, results));
  // Reached only once the report is sent; if sending throws, the next check may start after a
  // minute instead of an hour.
  yield* storeTime(ELocalStorageKeys.VANTOR_LAST_CHECK);
}

export function* checkMirrorSaga({ url, status }: MirrorsList['data'][number]) {
  const { Vantor } = yield* context('API');
  // The loser of a race is undefined, so after a timeout `success` is false even if the expected
  // status is 0.
  const { response } = yield* race({
    response: call(() => Vantor.service.getDataRaw(url)),
    timeout: delay(RESPONSE_TIMEOUT),
  });
  // Status 0 means that the mirror can't be reached.
  return { mirror: url, status: response?.status ?? 0, success: response?.status === status };
}

/** Returns false for a time in the future, which comes from a wrong clock. */
function* isRecent(key: ELocalStorageKeys, interval: number) {
  // With nothing stored this is NaN, and both comparisons below are then false, so the check may
  // run.
  const time = Number.parseInt((yield* call(localStorageManager.getValue, key)) ?? '', 10);
  const age = Date.now() - time;
  return age >= 0 && age < interval;
}

function* storeTime(key: ELocalStorageKeys) {
  yield* call(localStorageManager.setValue, key, String(Date.now()));
}
