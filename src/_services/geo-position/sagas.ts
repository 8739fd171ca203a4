import type { Saga } from 'redux-saga';
import { call, delay, fork, join, put, race, select } from 'typed-redux-saga';
import { getUserIsLogged } from '@/_services/user/selectors';
import { RefusalException } from '@/core/http/exceptions';
import { logFailure } from '@/core/log';
import { ask } from '@/core/saga/ask';
import { context } from '@/core/saga/context';
import { takeEach, takeNewest } from '@/core/saga/watchers';
import { setUserLogout, userAuthLogout } from '@/core/session/actions';
import { enterNextSession } from '@/core/session/playerSession';
import { GeoPositionManager, requestLocationPermission } from '@/platform/geolocation';
import { EPositionError, type Position, PositionException } from '@/platform/position';
import { ESystemModalNames, sagaSystemModal, sagaSystemModalClose } from '@/system/modals/system/modals';
import { tellError } from '@/system/notifications/system';
import { checkGeoPosition, checkGeoPositionResultAction, checkGeoPositionTimer } from './actions';

/** Seconds between two checks, whatever the server names. */
const CHECK_PAUSE = 20;
const POSITION_OPTIONS = { enableHighAccuracy: true, maximumAge: 30_000 };
const POSITION_PATIENCE = 30_000;
/** A sign-out closes all modals, so the one that explains it comes after its end. */
const SIGN_OUT_PATIENCE = 20_000;
const EXPLANATION_DELAY = 500;

/** While a player is where the regulation lets them play, they are looked for again and again. */
export function* geoPositionTimerSaga() {
  // The check that belongs to a sign-in plans the next one before the player is in.
  yield* takeNewest(checkGeoPositionTimer, planCheck, {
    until: [checkGeoPosition],
    acrossPlayers: true,
    acrossCurrencies: true,
  });
}

export function* geoPositionSaga() {
  yield* takeEach(checkGeoPosition, checkPosition);
}

export const geoPositionSagas: Saga[] = [geoPositionTimerSaga, geoPositionSaga];

function* planCheck({ time }: ReturnType<typeof checkGeoPositionTimer>) {
  yield* delay(time * 1000);
  yield* put(checkGeoPosition());
}

/** The first check belongs to a sign-in, so nobody needs to be signed in yet. */
function* checkPosition({ isFirst }: ReturnType<typeof checkGeoPosition>) {
  if (!isFirst && !(yield* select(getUserIsLogged))) return;

  if (isFirst) yield* put(sagaSystemModal(ESystemModalNames.geoPositionInit));
  let position: Position;
  try {
    position = yield* findPosition();
  } catch (error) {
    return yield* refuse(error, isFirst);
  }
  yield* judgePosition(position, isFirst);
}

function* findPosition() {
  yield* call(requestLocationPermission);
  const { position } = yield* race({
    position: call(GeoPositionManager.getPosition, POSITION_OPTIONS),
    late: delay(POSITION_PATIENCE),
  });
  if (!position) throw new PositionException(EPositionError.TIMEOUT);
  return position;
}

function* judgePosition({ coords }: Position, isFirst: boolean) {
  const isIn = yield* askServer(coords);
  if (isFirst) yield* put(sagaSystemModalClose(ESystemModalNames.geoPositionInit));

  if (isIn === false) {
    yield* signOut();
    yield* put(sagaSystemModal(ESystemModalNames.geoPositionNotIn));
  } else if (isIn || (yield* select(getUserIsLogged))) {
    yield* put(checkGeoPositionTimer(CHECK_PAUSE));
  } else {
    return yield* giveUp();
  }
  yield* put(checkGeoPositionResultAction(isIn ?? false));
}

/** The sign-in that waits for the check ends here, but the server has already begun the session. */
function* giveUp() {
  const signingOut = yield* fork(signOut, { disableNavigate: true });
  yield* put(checkGeoPositionResultAction(false));
  yield* join(signingOut);
  yield* put(tellError(new RefusalException('We could not check your position. Please try again.')));
}

/** Whether the player may play there; nothing when the server doesn't say. */
function* askServer({ longitude, latitude }: Position['coords']) {
  try {
    const { GeoPosition } = yield* context('API');
    const answer = yield* call(() => GeoPosition.sendGeoPosition(longitude, latitude));
    return Boolean(answer.is_in && answer.next_check_after_sec);
  } catch (error) {
    logFailure(error);
  }
}

/** Who can't be found can't play. */
function* refuse(error: unknown, isFirst: boolean) {
  if (isFirst) yield* put(sagaSystemModalClose(ESystemModalNames.geoPositionInit));

  const { instance: history } = yield* context('history');
  const signingOut = yield* fork(signOut, { disableNavigate: history.location.pathname.includes('/login') });
  yield* put(checkGeoPositionResultAction(false));
  yield* join(signingOut);

  const isLocationOff = (error as Partial<PositionException>).code === EPositionError.UNAVAILABLE;
  const { geoPositionGPSDenied, geoPositionDenied } = ESystemModalNames;
  yield* put(sagaSystemModal(isLocationOff ? geoPositionGPSDenied : geoPositionDenied));
}

function* signOut(options?: Parameters<typeof userAuthLogout>[0]) {
  yield* enterNextSession();
  yield* ask(userAuthLogout(options), setUserLogout, SIGN_OUT_PATIENCE);
  yield* delay(EXPLANATION_DELAY);
}
