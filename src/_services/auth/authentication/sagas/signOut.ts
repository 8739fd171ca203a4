import { all, call, delay, put, select, spawn, take } from 'typed-redux-saga';
import { clearPayoutsListAction } from '@/_services/cashier/actions';
import { setCashierIframeAction } from '@/_services/cashier/firstBundle';
import { clearGifts } from '@/_services/gifts/actions';
import { reloadUserInfoAction } from '@/_services/user/actions';
import { getUserId, getUserIsLogged } from '@/_services/user/selectors';
import { createBackoff } from '@/core/backoff';
import { G } from '@/core/global/G';
import { isSameId } from '@/core/http/readers';
import { getInitDataAction, setInitDataAction } from '@/core/init-data/actions';
import { ELanguage } from '@/core/init-data/codes';
import type { InitDataChange } from '@/core/init-data/records';
import { updateSystemLang } from '@/core/language/actions';
import { logError, logFailure } from '@/core/log';
import { disconnectSocket } from '@/core/realtime/socket';
import { getNextPath } from '@/core/routing/getNextPath';
import { go, history } from '@/core/routing/history';
import { forgetLastLocation } from '@/core/routing/lastLocation';
import { clearHistoryState } from '@/core/routing/useHistoryState';
import { context } from '@/core/saga/context';
import { takeEach } from '@/core/saga/watchers';
import { playerChangedElsewhere, setUserLogout, userAuthLogout, userLoginSuccess } from '@/core/session/actions';
import { pendingSignOut } from '@/core/session/pendingSignOut';
import { enterNextSession } from '@/core/session/playerSession';
import { settings } from '@/core/settings';
import { cookieManager } from '@/core/storage/cookieManager';
import { ELocalStorageKeys, ESessionStorageKeys } from '@/core/storage/keys';
import { localStorageManager } from '@/core/storage/localStorageManager';
import { sessionStorageManager } from '@/core/storage/sessionStorageManager';
import { setSystemLayoutAction, setSystemTabbarAction } from '@/core/system-layout/actions';
import { parseNavigationConfigs } from '@/core/system-layout/parsers';
import { notifyOtherTabs } from '@/platform/otherTabs';
import { restartApp } from '@/platform/scriptUpdate';
import { removeAllNotification } from '@/system/notifications/actions';
import { resetCaptchaToDefault } from '../../captcha/actions';
import { EAuthModalNames, sagaAuthModal } from '../../modals';

export function* userAuthenticationLogoutCustomSaga() {
  yield* takeEach(userAuthLogout, signOutOnce);
  yield* takeEach(userLoginSuccess, ({ user }) => notifyOtherTabs(String(user._id)));
  // A sign-in replaces the session whose sign-out hasn't reached the server.
  yield* takeEach(userLoginSuccess, pendingSignOut.clear);
  yield* takeEach(playerChangedElsewhere, followOtherTab);
}

let isSigningOut = false;

function* signOutOnce(action: ReturnType<typeof userAuthLogout>) {
  if (!isSigningOut) return yield* signOut(action);
  // Without this, `setUserLogout` would also cancel this saga.
  yield* enterNextSession();
  yield* take(setUserLogout);
  action.callback?.();
}

function* followOtherTab({ player }: ReturnType<typeof playerChangedElsewhere>) {
  const isSamePlayer = isSameId(player, (yield* select(getUserId)) || '');
  // The other tab has changed the player's record, for example the currency or a limit.
  if (isSamePlayer && player) yield* put(reloadUserInfoAction());
  const isSigningOutToo = isSigningOut && !player;
  // All browser tabs share one session, so actions here would apply to the other player's account.
  if (!isSamePlayer && !isSigningOutToo) yield* call(restartApp);
}

/** Signs out even if the server fails. */
function* signOut({ callback, disableNavigate, goToUrl }: ReturnType<typeof userAuthLogout>) {
  yield* put(resetCaptchaToDefault());
  // `setUserLogout` closes this modal with all others.
  if (yield* select(getUserIsLogged)) yield* put(sagaAuthModal(EAuthModalNames.signOutModal));

  let change: InitDataChange | undefined;
  isSigningOut = true;
  blockRequests(true);
  try {
    change = yield* endSession();
    yield* put(clearGifts());
    yield* put(removeAllNotification());
    yield* put(clearPayoutsListAction());
    disconnectSocket();
  } finally {
    blockRequests(false);
    isSigningOut = false;
  }

  const playerId = yield* select(getUserId);
  // Without this, `setUserLogout` would also cancel this saga.
  yield* enterNextSession();
  yield* put(setUserLogout());
  notifyOtherTabs('');
  clearHistoryState();
  if (goToUrl === '/login') {
    // After a lost session, the sign-in leads back to the open page. `replace`, so that the back button opens no demo.
    const { pathname, search } = history.location;
    go(goToUrl, { replace: true, state: { nextPathName: getNextPath() ?? pathname + search, playerId } });
  } else {
    forgetLastLocation();
    // Leaves pages that need a player before they redirect to the sign-in page, which would ask for a fingerprint.
    if (!disableNavigate) go(goToUrl);
  }
  yield* call(clearStorage);
  if (!disableNavigate) {
    const lang = change?.LANG ?? ELanguage.EN;
    yield* put(updateSystemLang({ lang, updateExternalData: true, nextPathName: goToUrl, notCheckSection: true }));
  }
  callback?.();
  if (yield* call(pendingSignOut.isPending)) yield* retryUntilReported();
}

function* retryUntilReported() {
  const nextDelay = createBackoff(5_000);
  while (yield* call(pendingSignOut.isPending)) {
    // `ServiceBase` sends a pending sign-out before any other request.
    yield* put(getInitDataAction({ partner: settings.partner }));
    yield* delay(nextDelay());
  }
  // The new session needs its own connection and init data.
  disconnectSocket();
  yield* put(getInitDataAction({ partner: settings.partner }));
}

/** Ends the session on the server, so that the app continues with a new one. */
export function* renewSession() {
  const task = yield* spawn(function* () {
    blockRequests(true);
    try {
      yield* endSession();
      disconnectSocket();
    } finally {
      blockRequests(false);
    }
  });
  yield* call(() => task.toPromise());
}

function blockRequests(isBlocked: boolean) {
  G.LOGOUT_REQUESTS_BLOCKED = isBlocked;
}

function* endSession() {
  const { UserAuthentication } = yield* context('API');
  const { service } = UserAuthentication;
  const endedSid = service.sid;
  // Stored before the request, since the app may be closed while it runs.
  yield* call(pendingSignOut.save, endedSid);
  try {
    const { init_data_change: change } = yield* call(() => UserAuthentication.logout());
    yield* call(pendingSignOut.clear);
    if (change) {
      yield* all([
        put(setInitDataAction(change)),
        put(setCashierIframeAction(change.cash_data)),
        put(setSystemLayoutAction(change.page_config)),
        put(setSystemTabbarAction(parseNavigationConfigs(change.tabbar_menu))),
      ]);
    }
    // `setInitDataAction` stores the id of the new session. Without one, the service forgets the ended session.
    if (!change?.sid && service.sid === endedSid) service.sid = '';
    return change;
  } catch (error) {
    logError('server error during logout', error);
    service.sid = '';
    const cookies = yield* context('CookieManager');
    yield* call(() => cookies.clearServerValues().catch(logFailure));
    return undefined;
  }
}

async function clearStorage() {
  // Mirrors are the server's alternative addresses.
  await cookieManager.clearOtherMirrors();
  await sessionStorageManager.clearValue(ESessionStorageKeys.REGISTRATION_USER_ID);
  const chat = await localStorageManager.getValue(ELocalStorageKeys.PUSH_CHAT_LAST_OPEN_STATE);
  // "0" means that the player has closed the chat.
  if (chat === '0') await localStorageManager.clearValue(ELocalStorageKeys.PUSH_CHAT_LAST_OPEN_STATE);
}
