import { call, cancel, put, select } from 'typed-redux-saga';
import { getErrorText } from '@/core/http/exceptions';
import { context } from '@/core/saga/context';
import { putAndWait } from '@/core/saga/putAndWait';
import type { TrackedAction } from '@/core/saga/useDispatchAndWait';
import { takeEach, takeNewest } from '@/core/saga/watchers';
import { setUserLogout, userAuthLogout } from '@/core/session/actions';
import { enterNextSession } from '@/core/session/playerSession';
import { ECookiesNames } from '@/core/storage/keys';
import { ESystemModalNames, sagaSystemModalClose } from '@/system/modals/system';
import { ESystemNotificationNames, errorNotice, sagaSystemNotification } from '@/system/notifications/system';
import { fromPlayerRecord, requestAndVerify } from '@/system/requests/requestAndVerify';
import {
  checkUserPasswordAction,
  getUserInfoPartialAction,
  getUserInfoStatusAction,
  getUserStatusesAction,
  reloadUserInfoAction,
  sendCustomizerData,
  setUserInfoStatusAction,
  setUserInfoStatusRequestStatusAction,
  setUserLogged,
  setUserLoggedCookie,
  setUserPasswordRequestStatusAction,
  setUserProfileInfo,
  setUserStatusesAction,
  setUserStatusesStatusAction,
  setUserUpdateData,
  setUserUpdateNick,
  verifySessionAction,
  wsUserBlocked,
} from '../actions';
import { ProfileInfoFieldsException } from '../exceptions';
import { parseUserFields } from '../parsers';
import type { UserRecord } from '../records';
import { getFreezed, getUserField, getUserIsLogged } from '../selectors';
import { storeChangedUser } from './currencies';

const COOKIE_DAYS = 1800;
const SIGN_OUT_TIMEOUT = 30_000;

export function* accountSaga() {
  yield* takeNewest(getUserInfoPartialAction, getUserInfoPartialLoad, { key: ({ fields }) => fields.join() });
  yield* takeEach(setUserUpdateNick, changeUserNickname, { onError: errorNotice });
  yield* takeEach(setUserProfileInfo, changeUserProfileInfo, { onError: errorNotice });
  yield* takeEach(checkUserPasswordAction, checkUserPassword, {
    storeStatus: setUserPasswordRequestStatusAction,
    onError: errorNotice,
  });
  yield* takeNewest(getUserStatusesAction, getUserStatuses, { storeStatus: setUserStatusesStatusAction });
  yield* takeNewest(getUserInfoStatusAction, getUserInfoStatus, { storeStatus: setUserInfoStatusRequestStatusAction });
  yield* takeEach(setUserLogged, userLoggedSaga);
  yield* takeEach(sendCustomizerData, onlineCustomizerSendDataSaga);
  yield* takeEach(setUserLoggedCookie, userLoggedCookieSaga);
}

/** Amounts must be loaded together with `currency`: if it has changed, the whole record is reloaded. */
export function* getUserInfoPartialLoad({ fields }: ReturnType<typeof getUserInfoPartialAction>) {
  const { User } = yield* context('API');
  const { user } = yield* call(() => User.getUserInfo(fields));
  const currency = yield* select(getUserField('currency'));
  if (!user) {
    yield* put(verifySessionAction());
  } else if (user.currency && user.currency !== currency) {
    yield* put(reloadUserInfoAction());
  } else {
    yield* put(setUserUpdateData(parseUserFields({ ...user, currency }, fields)));
  }
  return user;
}

function* changeUserNickname({ t_nick, callback }: ReturnType<typeof setUserUpdateNick>) {
  const { User } = yield* context('API');
  const response = yield* requestAndVerify(
    () => User.changeUserNickname(t_nick),
    // If the response is lost, the player's record shows whether the nickname was saved. There it includes any number
    // that the server has appended ("nick#7").
    fromPlayerRecord((user) => user.t_nick?.split('#')[0] === t_nick && { t_nick: user.t_nick, t_nick_num: 0 }),
  );
  const nickname = response.t_nick_num ? `${response.t_nick}#${response.t_nick_num}` : response.t_nick;
  yield* put(setUserUpdateData({ t_nick: nickname }));
  yield* call(callback);
}

function* changeUserProfileInfo({ info, callback, meta }: ReturnType<typeof setUserProfileInfo> & TrackedAction) {
  const { User } = yield* context('API');
  try {
    const { user } = yield* requestAndVerify(
      () => User.changeUserProfileInfo(info),
      // Undefined means unknown, not unsaved: the server may have saved the values in another format.
      fromPlayerRecord((user) => (containsValues(user, info) ? { user } : undefined)),
    );
    yield* call(storeChangedUser, user);
    callback?.();
  } catch (error) {
    // After the form has unmounted, a notice shows the error instead of the callback.
    if (!(error instanceof ProfileInfoFieldsException) || meta?.isUnmounted?.()) throw error;
    callback?.(getErrorText(error));
  }
}

const containsValues = (user: UserRecord, info: Partial<UserRecord>) =>
  Object.entries(info).every(([name, value]) => String(user[name as keyof UserRecord]) === String(value));

function* checkUserPassword({ password, callback }: ReturnType<typeof checkUserPasswordAction>) {
  const { User } = yield* context('API');
  const matches = yield* call(() => User.checkPassword(password));
  callback(matches);
}

function* getUserStatuses() {
  const { User } = yield* context('API');
  const response = yield* call(() => User.getUserStatuses());
  // Every signed-in player has a current status.
  const mayBeSignedOut = !response.current && (yield* select(getUserIsLogged));
  if (mayBeSignedOut && !(yield* call(() => User.getUserInfo())).user) {
    yield* put(verifySessionAction());
    // Stops here, so that no empty page shows before the session check signs the player out.
    yield* cancel();
  }
  yield* put(setUserStatusesAction(response));
}

function* getUserInfoStatus() {
  const { User } = yield* context('API');
  yield* put(setUserInfoStatusAction(yield* call(() => User.getUserInfoStatuses())));
}

function* onlineCustomizerSendDataSaga({ data: { callback, ...colors } }: ReturnType<typeof sendCustomizerData>) {
  const { User } = yield* context('API');
  try {
    yield* call(() => User.sendCustomColor(colors));
  } catch (error) {
    callback?.(false);
    throw error;
  }
  callback?.(true);
}

function* userLoggedSaga({ user }: ReturnType<typeof setUserLogged>) {
  if (!user.blocked) {
    yield* put(setUserLoggedCookie());
    // The event that the account is no longer frozen may have been missed.
    if (!(yield* select(getFreezed))) yield* put(sagaSystemModalClose(ESystemModalNames.userFrozenModal));
  } else if (yield* select(getUserIsLogged)) {
    yield* put(wsUserBlocked());
  } else {
    // The player is signed in on the server only, for example when the app starts. `wsUserBlocked` would be ignored.

    // Keeps `setUserLogout` from cancelling this saga.
    yield* enterNextSession();
    yield* putAndWait(userAuthLogout({ disableNavigate: true }), setUserLogout, SIGN_OUT_TIMEOUT);
    yield* put(userBlockedNotice);
  }
}

const userBlockedNotice = sagaSystemNotification(ESystemNotificationNames.userBlocked, {
  status: 'error',
  delay: Number.POSITIVE_INFINITY,
  showOnAllPages: true,
});

/** With this cookie, the header offers the sign-in instead of the registration. */
function* userLoggedCookieSaga() {
  const cookies = yield* context('CookieManager');
  yield* call(cookies.setValue, ECookiesNames.TUTOR_PASSED, 'true', COOKIE_DAYS);
}
