import type { Saga } from 'redux-saga';
import { call, cancelled, delay, fork, join, put, race, select, take } from 'typed-redux-saga';
import { getUserIsLogged } from '@/_services/user/selectors';
import { ServerErrorException } from '@/core/http/exceptions';
import { logFailure } from '@/core/log';
import { go } from '@/core/routing/history';
import { context } from '@/core/saga/context';
import { putAndWait } from '@/core/saga/putAndWait';
import { waitForReturn } from '@/core/saga/waitForEvent';
import { takeEach, takeNewest } from '@/core/saga/watchers';
import { setUserLogout, userAuthLogout } from '@/core/session/actions';
import { enterNextSession } from '@/core/session/playerSession';
import { isInBackground } from '@/platform/appState';
import { GeoPositionManager, requestLocationPermission } from '@/platform/geolocation';
import { EPositionError, type Position, PositionException } from '@/platform/position';
import { ESystemModalNames, sagaSystemModal, sagaSystemModalClose } from '@/system/modals/system/modals';
import { errorNotice } from '@/system/notifications/system';
import { signInCancelActions } from '../signInActions';
import { checkGeoPosition, checkGeoPositionResultAction, checkGeoPositionTimer } from './actions';

/** In seconds. The server's `next_check_after_sec` only shows whether the position is permitted. */
const CHECK_INTERVAL = 20;
const POSITION_OPTIONS = { enableHighAccuracy: true, maximumAge: 30_000 };
// Times in ms.
/** Includes the time in which the player answers a browser's question for the permission. */
const POSITION_TIMEOUT = 60_000;
const SIGN_OUT_TIMEOUT = 20_000;
/** Delay between the sign-out, which closes all modals, and the modal that shows the reason. */
const REASON_MODAL_DELAY = 500;

export function* geoPositionTimerSaga() {
  // The first timer starts during the sign-in, which must not cancel it.
  yield* takeNewest(checkGeoPositionTimer, scheduleCheck, {
    until: [checkGeoPosition],
    survivesPlayerChange: true,
    survivesCurrencyChange: true,
  });
}

export function* geoPositionSaga() {
  yield* takeEach(checkGeoPosition, checkPosition);
}

export const geoPositionSagas: Saga[] = [geoPositionTimerSaga, geoPositionSaga];

function* scheduleCheck({ time }: ReturnType<typeof checkGeoPositionTimer>) {
  yield* delay(time * 1000);
  yield* put(checkGeoPosition());
}

function* checkPosition({ isFirst }: ReturnType<typeof checkGeoPosition>) {
  const isLogged = yield* select(getUserIsLogged);
  // The first check is part of a sign-in, so it also runs for visitors.
  if (!isFirst && !isLogged) return;

  if (isFirst) yield* put(sagaSystemModal(ESystemModalNames.geoPositionInit));
  let result: AreaCheck | undefined;
  try {
    ({ result } = (yield* race({
      result: call(checkArea),
      ...(!isLogged && { cancelled: take(signInCancelActions.map(({ type }) => type)) }),
    })) as { result?: AreaCheck });
  } finally {
    if (isFirst) yield* put(sagaSystemModalClose(ESystemModalNames.geoPositionInit));
    // A player who adds missing details or enters a confirmation code gets a new session, which cancels this check.
    if (yield* cancelled()) yield* put(checkGeoPositionTimer(CHECK_INTERVAL));
  }
  if (!result) return;
  if ('error' in result) yield* handlePositionError(result.error);
  else yield* handleResult(result.isPermitted);
}

/** `isPermitted` is undefined if the request has failed. */
type AreaCheck = { isPermitted?: boolean } | { error: unknown };

function* checkArea() {
  let position: Position;
  try {
    position = yield* findPosition();
  } catch (error) {
    return { error };
  }
  return { isPermitted: yield* isInPermittedArea(position.coords) };
}

/**
 * Phones find no position while the app is in the background, so the search starts again each time the player returns.
 */
function* findPosition() {
  yield* call(requestLocationPermission);
  while (true) {
    try {
      const result = yield* race({ position: call(searchPosition), hasReturned: call(waitForReturn) });
      const { position } = result as { position?: Position };
      if (position) return position;
    } catch (error) {
      if (!isInBackground()) throw error;
      yield* call(waitForReturn);
    }
  }
}

function* searchPosition() {
  const { position } = yield* race({
    position: call(GeoPositionManager.getPosition, POSITION_OPTIONS),
    timedOut: delay(POSITION_TIMEOUT),
  });
  if (!position) throw new PositionException(EPositionError.TIMEOUT);
  return position;
}

function* handleResult(isPermitted?: boolean) {
  if (isPermitted === undefined && !(yield* select(getUserIsLogged))) return yield* cancelSignIn();
  if (isPermitted === false) {
    yield* signOut();
    yield* put(sagaSystemModal(ESystemModalNames.geoPositionNotIn));
  } else {
    yield* put(checkGeoPositionTimer(CHECK_INTERVAL));
  }
  // Only a sign-in waits for the result.
  yield* put(checkGeoPositionResultAction(isPermitted ?? false));
}

function* cancelSignIn() {
  // A page that the sign-out opens later would close the notice.
  yield* failCheck({ disableNavigate: true });
  // The e-mail code or registration form that led here can't be sent again.
  if (!(yield* isAtSignIn())) go('/login');
  yield* put(errorNotice(new ServerErrorException('We could not check your position. Please try again.')));
}

function* isInPermittedArea({ longitude, latitude }: Position['coords']) {
  try {
    const { GeoPosition } = yield* context('API');
    const response = yield* call(() => GeoPosition.sendGeoPosition(longitude, latitude));
    // A position is permitted only if the server also sets a time for the next check.
    return Boolean(response.is_in && response.next_check_after_sec);
  } catch (error) {
    logFailure(error);
  }
}

function* handlePositionError(error: unknown) {
  yield* failCheck({ disableNavigate: yield* isAtSignIn() });

  const isLocationOff = (error as Partial<PositionException>).code === EPositionError.UNAVAILABLE;
  const { geoPositionGPSDenied, geoPositionDenied } = ESystemModalNames;
  yield* put(sagaSystemModal(isLocationOff ? geoPositionGPSDenied : geoPositionDenied));
}

function* failCheck(options: SignOutOptions) {
  // The result enables the sign-in form again. Its requests wait for the sign-out only once that has started.
  const signOutTask = yield* fork(signOut, options);
  yield* put(checkGeoPositionResultAction(false));
  yield* join(signOutTask);
}

function* isAtSignIn() {
  const { instance: history } = yield* context('history');
  return history.location.pathname.includes('/login');
}

type SignOutOptions = Parameters<typeof userAuthLogout>[0];

function* signOut(options?: SignOutOptions) {
  // Without this, `setUserLogout` would also cancel this saga.
  yield* enterNextSession();
  yield* putAndWait(userAuthLogout(options), setUserLogout, SIGN_OUT_TIMEOUT);
  yield* delay(REASON_MODAL_DELAY);
}
