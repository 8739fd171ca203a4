import { call, put, select } from 'typed-redux-saga';
import { getGamesLanguage } from '@/_services/games/selectors';
import { getGiftsAction } from '@/_services/gifts/actions';
import { showGiftOnboarding } from '@/_services/gifts/onboarding/actions';
import { setUserLogged } from '@/_services/user/actions';
import type { UserRecord } from '@/_services/user/records';
import { type Id, isSameId } from '@/core/http/readers';
import { EInitDataRegulation } from '@/core/init-data/enums';
import {
  getInitDataCasinoServiceSelector,
  getInitDataFeatureFlagsSelector,
  getInitDataLanguageSelector,
  getInitDataRegulationSelector,
  getInitDataServicesSelector,
} from '@/core/init-data/selectors';
import { updateSystemLang } from '@/core/language/actions';
import { logFailure } from '@/core/log';
import { disconnectSocket } from '@/core/realtime/socket';
import { go, history } from '@/core/routing/history';
import {
  forgetLastLocation,
  getCurrentSection,
  getRawLocationHistoryUrl,
  getRawLocationSectionUrl,
} from '@/core/routing/lastLocation';
import { takeEach } from '@/core/saga/watchers';
import { userLoginSuccess } from '@/core/session/actions';
import { ELocalStorageKeys, ESessionStorageKeys } from '@/core/storage/keys';
import { localStorageManager } from '@/core/storage/localStorageManager';
import { sessionStorageManager } from '@/core/storage/sessionStorageManager';
import { getBiometry } from '@/platform/biometrics';
import { setCrashReportUser } from '@/platform/crashReports';
import {
  ESystemNotificationNames,
  sagaSystemNotification,
  sagaSystemNotificationClose,
} from '@/system/notifications/system';
import { resetCaptchaToDefault } from '../../captcha/actions';
import { EAuthModalNames, sagaAuthModal } from '../../modals';

const UNTIL_CLOSED = Number.POSITIVE_INFINITY;

export function* userAuthenticationLoginCustomSaga() {
  yield* takeEach(userLoginSuccess, completeSignIn);
}

function* completeSignIn({ user, nextPathName }: ReturnType<typeof userLoginSuccess>) {
  yield* put(resetCaptchaToDefault());
  setCrashReportUser({ _id: user._id, ff: yield* select(getInitDataFeatureFlagsSelector) });

  // `setUserLogged` signs blocked players out.
  if (user.blocked) return yield* put(setUserLogged(user));
  yield* put(sagaSystemNotificationClose(ESystemNotificationNames.userBlocked));
  yield* put(sagaSystemNotificationClose(ESystemNotificationNames.sessionEnded));
  if (user.alert_documents_required) {
    const options = { status: 'error', delay: UNTIL_CLOSED, showOnAllPages: true } as const;
    yield* put(sagaSystemNotification(ESystemNotificationNames.documentsRequiredAlert, options));
  }

  // Chosen first, since `setUserLogged` may open another page.
  const nextPath = yield* call(chooseNextPath, forgetPageOfOther(user) ? '/' : nextPathName);
  yield* put(setUserLogged(user));
  yield* put(getGiftsAction());
  yield* call(sessionStorageManager.clearValue, ESessionStorageKeys.REGISTRATION_USER_ID);
  // The socket connects again at once, now with the player's session.
  disconnectSocket();

  const lang = user.lang || (yield* select(getInitDataLanguageSelector)) || '';
  const change = {
    lang,
    updateExternalData: true,
    sendRequest: false,
    // Otherwise the section that was visited last would open instead of `nextPathName`.
    notCheckSection: true,
  };
  if ((yield* select(getInitDataRegulationSelector)) !== EInitDataRegulation.ONTARIO) {
    // Also opens the next page, so it runs even if the language stays the same.
    yield* put(updateSystemLang({ ...change, nextPathName: nextPath }));
    // `confirmed` marks a new account or a confirmed e-mail address.
    if (nextPath?.includes('confirmed=')) yield* put(showGiftOnboarding());
  } else {
    // In Ontario every session starts on the home page. The sign-in and registration pages open it themselves.
    if (history.location.pathname.includes('/fill-required-fields')) go('/', { replace: true });
    // Not from init data, which may already contain the player's language.
    const shownLang = yield* select(getGamesLanguage);
    if (lang !== shownLang) yield* put(updateSystemLang({ ...change, nextPathName: '/' }));
  }
  if (yield* call(shouldOfferBiometrics)) yield* put(sagaAuthModal(EAuthModalNames.biometricRegistrationPromptModal));
}

/** The open page of a lost session is only for its player. For anyone else, it could start a game. */
function forgetPageOfOther(user: UserRecord) {
  const { search, state } = history.location;
  const { playerId } = (state ?? {}) as { playerId?: Id };
  if (!playerId || isSameId(playerId, user._id)) return false;
  forgetLastLocation();
  history.replace({ search }, null);
  return true;
}

async function shouldOfferBiometrics() {
  try {
    const choice = await localStorageManager.getValue(ELocalStorageKeys.BIOMETRIC_AUTH_TYPE);
    return !choice && Boolean(await getBiometry());
  } catch (error) {
    logFailure(error);
    return false;
  }
}

function* chooseNextPath(nextPathName: string | undefined) {
  if (nextPathName) return nextPathName;

  const lastPath = yield* call(getRawLocationHistoryUrl);
  if (lastPath !== '/') return lastPath || undefined;
  const casino = yield* select(getInitDataCasinoServiceSelector);
  const lastSection = (yield* call(getRawLocationSectionUrl)) ?? '';
  return getCurrentSection(lastSection, yield* select(getInitDataServicesSelector)) || casino?.url || '/';
}
