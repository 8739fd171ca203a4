import { call, put, select } from 'typed-redux-saga';
import {
  getInitDataDefaultLangSelector,
  getInitDataLanguageSelector,
  getSupportEmailSelector,
} from '@/core/init-data/selectors';
import { updateSystemLang } from '@/core/language/actions';
import { LocaleManager } from '@/core/language/LocaleManager';
import { isQueryActive } from '@/core/queries/activeQueries';
import { changeRoute } from '@/core/routing/actions';
import { go, history } from '@/core/routing/history';
import { context } from '@/core/saga/context';
import { putAndWait } from '@/core/saga/putAndWait';
import { takeEach } from '@/core/saga/watchers';
import { userAuthLogout } from '@/core/session/actions';
import { enterNextSession } from '@/core/session/playerSession';
import { ELocalStorageKeys } from '@/core/storage/keys';
import { localStorageManager } from '@/core/storage/localStorageManager';
import { removeAllModal } from '@/system/modals/actions';
import { ESystemModalNames, sagaSystemModal, sagaSystemModalClose } from '@/system/modals/system';
import { ESystemNotificationNames, sagaSystemNotification } from '@/system/notifications/system';
import {
  getTermsData,
  getUserInfo,
  setUserUpdateData,
  updateUserStatusAction,
  wsUpdateUserStatusAction,
  wsUserAmlAvSuccessAction,
  wsUserBalance,
  wsUserBlocked,
  wsUserCustomModalAction,
  wsUserDocumentsRequiredAction,
  wsUserFrozen,
  wsUserFrozenMultiCheckAction,
  wsUserGameStopLogOutAction,
  wsUserGoToVerificationAction,
  wsUserLogOutAction,
  wsUserLogOutFromSessionsAction,
  wsUserPayoutStatusUpdateAction,
  wsUserTermsHasBeenChangedAction,
  wsUserUnfrozen,
} from '../actions';
import { getLoggedLang, getUserIsLogged, getUserStatusSelector } from '../selectors';

const SIGN_OUT_TIMEOUT = 30_000;

export function* realtimeSaga() {
  yield* takeEach(wsUpdateUserStatusAction, wsUpdateUserStatus);
  yield* takeEach(wsUserFrozen, freezePlayer);
  yield* takeEach(wsUserUnfrozen, unfreezePlayer);
  yield* takeEach(wsUserBlocked, block);
  yield* takeEach(wsUserLogOutAction, logOutUserSaga);
  yield* takeEach(wsUserGameStopLogOutAction, gamStopLogOutUserSaga);
  yield* takeEach(wsUserLogOutFromSessionsAction, userLogOutFromSessionsSaga);
  yield* takeEach(wsUserAmlAvSuccessAction, userAmlAvSuccessSaga);
  yield* takeEach(wsUserTermsHasBeenChangedAction, userTermsHasBeenChangedSaga);
  yield* takeEach(wsUserPayoutStatusUpdateAction, userPayoutStatusUpdatedSaga);
  yield* takeEach(wsUserFrozenMultiCheckAction, userFrozenMultiCheckSaga);
  yield* takeEach(wsUserGoToVerificationAction, userGoToVerificationSaga);
  yield* takeEach(wsUserDocumentsRequiredAction, userDocumentsRequiredSaga);
  yield* takeEach(wsUserCustomModalAction, wsUserCustomModal);
  yield* takeEach(wsUserBalance, completeBalance);
}

function* updateUser(fields: Parameters<typeof setUserUpdateData>[0]) {
  yield* put(setUserUpdateData(fields));
}

const userAmlAvSuccessSaga = () => updateUser({ aml_can_dep_and_play: true });

function* userTermsHasBeenChangedSaga() {
  // The player may still have to accept the previous ones.
  if (isQueryActive(getTermsData())) yield* put(getTermsData());
  yield* updateUser({ terms_accepted: false });
}

const userPayoutStatusUpdatedSaga = ({ limits }: ReturnType<typeof wsUserPayoutStatusUpdateAction>) =>
  updateUser({ payout_limits: limits });

function* wsUpdateUserStatus({ userCurrentStatus }: ReturnType<typeof wsUpdateUserStatusAction>) {
  const previousStatus = (yield* select(getUserStatusSelector))?.status;
  const newStatus = userCurrentStatus.current?.status;

  if (previousStatus && newStatus && previousStatus.slug !== newStatus.slug) {
    const defaultLang = yield* select(getInitDataDefaultLangSelector);
    const statusName = LocaleManager.getFieldDataByLang(defaultLang, newStatus.name, yield* select(getLoggedLang));
    const settings = { statusName };
    yield* put(
      sagaSystemNotification(ESystemNotificationNames.userStatusUnlockSuccessAlert, { status: 'success', settings }),
    );
  }
  yield* put(updateUserStatusAction(userCurrentStatus));
}

function* freezePlayer() {
  yield* updateUser({ freezed: true });
  yield* put(sagaSystemModal(ESystemModalNames.userFrozenModal));
}

function* unfreezePlayer() {
  yield* updateUser({ freezed: false });
  yield* put(sagaSystemModalClose(ESystemModalNames.userFrozenModal));
}

function* block() {
  // Ignores the event for visitors: the reason stored below would be shown to the next player who signs in.
  if (!(yield* select(getUserIsLogged))) return;
  yield* call(localStorageManager.setValue, ELocalStorageKeys.USER_BLOCKED, 'user_is_blocked');
  yield* put(userAuthLogout({ disableNavigate: true }));

  // A sign-out also sets the language for the visitor, but not with `disableNavigate`.
  const lang = (yield* select(getInitDataLanguageSelector)) ?? '';
  yield* put(updateSystemLang({ lang, updateExternalData: true, nextPathName: '/', notCheckSection: true }));
  // Opens the home page at once: the change of language does so only after loading texts.
  go('/');
}

function* logOutUserSaga() {
  // For visitors, a sign-out would only close the page, for example a half-filled registration.
  if (yield* select(getUserIsLogged)) yield* put(userAuthLogout());
}

/** Signs out a player who is excluded by GAMSTOP, the British register for self-exclusion. */
function* gamStopLogOutUserSaga() {
  // Without this, the sign-out that this saga waits for would cancel it.
  yield* enterNextSession();
  yield* putAndWait(userAuthLogout(), removeAllModal, SIGN_OUT_TIMEOUT);
  yield* put(sagaSystemModal(ESystemModalNames.gamStopModal));
}

/** The player has ended all sessions except `sid`. */
function* userLogOutFromSessionsSaga({ sid }: ReturnType<typeof wsUserLogOutFromSessionsAction>) {
  const { User } = yield* context('API');
  if (sid && sid !== User.service.sid) yield* put(userAuthLogout());
}

function* userFrozenMultiCheckSaga() {
  const settings = { support: yield* select(getSupportEmailSelector) };
  yield* put(sagaSystemNotification(ESystemNotificationNames.userFrozenMultiCheck, { status: 'error', settings }));
}

function* userGoToVerificationSaga() {
  yield* put(getUserInfo());

  // Unlike `go`, `changeRoute` also closes all notices.
  const location = history.createHref('/account/profile/verification');
  yield* put(changeRoute({ action: 'push', prev: history.location, next: { location } }));
}

function* userDocumentsRequiredSaga() {
  yield* put(
    sagaSystemNotification(ESystemNotificationNames.documentsRequiredAlert, {
      status: 'error',
      delay: Number.POSITIVE_INFINITY,
      // The server often redirects the player right after this event.
      showOnAllPages: true,
    }),
  );
}

function* completeBalance({ data }: ReturnType<typeof wsUserBalance>) {
  // Some servers omit a balance of 0.
  if (data.balance === undefined) yield* put(getUserInfo());
}

function* wsUserCustomModal({ data }: ReturnType<typeof wsUserCustomModalAction>) {
  if (data.title || data.text || data.image_id) {
    yield* put(sagaSystemModal(ESystemModalNames.userCustomModal, { data }));
  }
}
