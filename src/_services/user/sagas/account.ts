import { call, put, select } from 'typed-redux-saga';
import { setShowEmailConfirmationWithCode } from '@/_services/auth/email-confirmation/actions';
import { ConfirmEmailWithEnterCodeException, ProfileInfoFieldsException } from '@/_services/auth/exceptions';
import { parseEmailCodeDemand } from '@/_services/auth/parsers';
import { checkGeoPosition } from '@/_services/geo-position/actions';
import {
  checkUserPasswordAction,
  getUserInfo,
  getUserInfoPartialAction,
  getUserInfoStatusAction,
  getUserStatusesAction,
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
  wsUserChangeCpLevelAction,
  wsUserLastGamesTriggerAction,
} from '@/_services/user/actions';
import type { LoggedUser } from '@/_services/user/types';
import { playerText } from '@/core/http/exceptions';
import { EInitDataRegulation } from '@/core/init-data/enums';
import { getInitDataRegulationSelector } from '@/core/init-data/selectors';
import { logError } from '@/core/log';
import { unescapeHtml } from '@/core/media/unescapeHtml';
import { context } from '@/core/saga/context';
import { takeEach, takeNewest } from '@/core/saga/watchers';
import { ECookiesNames } from '@/core/storage/keys';
import { tellError } from '@/system/notifications/system';

const COOKIE_DAYS = 1800;

export function* accountSaga() {
  yield* takeNewest([getUserInfo, wsUserLastGamesTriggerAction, wsUserChangeCpLevelAction], loadUserInfo, {
    // A plain load must not cancel one that also starts the check of the player's position.
    key: isWithPosition,
  });
  yield* takeNewest(getUserInfoPartialAction, loadUserFields, { key: ({ fields }) => fields.join() });
  yield* takeEach(setUserUpdateNick, changeNickname, { tell: tellError });
  yield* takeEach(setUserProfileInfo, changeProfile, { tell: tellError });
  yield* takeEach(checkUserPasswordAction, checkPassword, {
    status: setUserPasswordRequestStatusAction,
    tell: tellError,
  });
  yield* takeNewest(getUserStatusesAction, loadVipStatuses, { status: setUserStatusesStatusAction });
  yield* takeNewest(getUserInfoStatusAction, loadVipInfo, { status: setUserInfoStatusRequestStatusAction });
  yield* takeEach(sendCustomizerData, sendColours);
  yield* takeEach(setUserLogged, function* () {
    yield* put(setUserLoggedCookie());
  });
  yield* takeEach(setUserLoggedCookie, rememberVisit);
}

type UserInfoAction = ReturnType<
  typeof getUserInfo | typeof wsUserLastGamesTriggerAction | typeof wsUserChangeCpLevelAction
>;

const isWithPosition = (action: UserInfoAction) => 'isGPS' in action && action.isGPS;

function* loadUserInfo(action: UserInfoAction) {
  const API = yield* context('API');
  try {
    const { user } = yield* call([API.User, API.User.getUserInfo]);
    if (!user) return;
    const regulation = yield* select(getInitDataRegulationSelector);
    if (isWithPosition(action) && regulation === EInitDataRegulation.ONTARIO) yield* put(checkGeoPosition(true));
    yield* put(setUserLogged(user));
  } catch (error) {
    if (!(error instanceof ConfirmEmailWithEnterCodeException)) throw error;
    yield* put(setShowEmailConfirmationWithCode(parseEmailCodeDemand(error)));
  }
}

function* loadUserFields({ fields }: ReturnType<typeof getUserInfoPartialAction>) {
  const API = yield* context('API');
  const answer = yield* call([API.User, API.User.getUserInfo], fields);
  // What was asked for and doesn't come has no value any more.
  const empty = Object.fromEntries(fields.map((field) => [field, undefined]));
  if (answer.user) yield* put(setUserUpdateData({ ...empty, ...answer.user } as Partial<LoggedUser>));
}

function* changeNickname({ t_nick, callback }: ReturnType<typeof setUserUpdateNick>) {
  const API = yield* context('API');
  const answer = yield* call([API.User, API.User.changeUserNickname], t_nick);
  if (!answer.t_nick) throw new Error('The answer brings no nickname');
  const nickname = answer.t_nick_num ? `${answer.t_nick}#${answer.t_nick_num}` : answer.t_nick;
  yield* put(setUserUpdateData({ t_nick: unescapeHtml(nickname) }));
  yield* call(callback);
}

function* changeProfile({ info, callback }: ReturnType<typeof setUserProfileInfo>) {
  const API = yield* context('API');
  try {
    const { user } = yield* call([API.User, API.User.changeUserProfileInfo], info);
    yield* put(setUserLogged(user));
    callback?.();
  } catch (error) {
    if (!(error instanceof ProfileInfoFieldsException)) throw error;
    callback?.(playerText(error));
  }
}

function* checkPassword({ password, callback }: ReturnType<typeof checkUserPasswordAction>) {
  const API = yield* context('API');
  const matches = yield* call([API.User, API.User.checkPassword], password);
  callback(Boolean(matches));
}

function* loadVipStatuses() {
  const API = yield* context('API');
  yield* put(setUserStatusesAction(yield* call([API.User, API.User.getUserStatuses])));
}

function* loadVipInfo() {
  const API = yield* context('API');
  yield* put(setUserInfoStatusAction(yield* call([API.User, API.User.getUserInfoStatuses])));
}

function* sendColours({ data: { email, style, callback } }: ReturnType<typeof sendCustomizerData>) {
  const API = yield* context('API');
  try {
    yield* call([API.User, API.User.sendCustomColor], { email, style });
    callback?.(true);
  } catch {
    logError('Something went wrong. Please try again later.');
    callback?.(false);
  }
}

/** Who has played here once is later asked to sign in rather than to register. */
function* rememberVisit() {
  const cookies = yield* context('CookieManager');
  yield* call(cookies.setValue, ECookiesNames.TUTOR_PASSED, 'true', COOKIE_DAYS);
}
