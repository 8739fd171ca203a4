import { call, put, select } from 'typed-redux-saga';
import {
  getUserInfo,
  setUserLogged,
  verifySessionAction,
  wsUserChangeCpLevelAction,
  wsUserLastGamesTriggerAction,
} from '@/_services/user/actions';
import { ConfirmEmailWithEnterCodeException } from '@/_services/user/exceptions';
import { getLoggedUser, getUserIsLogged } from '@/_services/user/selectors';
import { isSameId } from '@/core/http/readers';
import { getInitDataAction } from '@/core/init-data/actions';
import { EInitDataRegulation } from '@/core/init-data/enums';
import { getInitDataRegulationSelector } from '@/core/init-data/selectors';
import { inBackground } from '@/core/queries/backgroundFetch';
import { eventsMissed } from '@/core/realtime/actions';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { context } from '@/core/saga/context';
import { takeEach, takeNewest } from '@/core/saga/watchers';
import { settings } from '@/core/settings';
import { setShowEmailConfirmationWithCode, setUserEmailCodeStatus } from '../../email-confirmation/actions';
import { getShouldConfirmEmailWithCode } from '../../email-confirmation/selectors';
import { checkGeoPosition } from '../../geo-position/actions';
import { EAuthModalNames, sagaAuthModal } from '../../modals';
import { parseEmailCodeException } from '../../parsers';

export function* playerRecordSaga() {
  yield* takeNewest([getUserInfo, wsUserLastGamesTriggerAction, wsUserChangeCpLevelAction], loadUserInfo, {
    // Separate keys, so that a load without a position check doesn't cancel one with it.
    key: checksPosition,
  });
  yield* takeEach(eventsMissed, refetchPlayer);
}

type UserInfoAction = ReturnType<
  typeof getUserInfo | typeof wsUserLastGamesTriggerAction | typeof wsUserChangeCpLevelAction
>;

const checksPosition = (action: UserInfoAction) => 'isGPS' in action && action.isGPS;

function* loadUserInfo(action: UserInfoAction) {
  const { User } = yield* context('API');
  try {
    const { user } = yield* call(() => User.getUserInfo());
    const previousPlayer = yield* select(getLoggedUser);
    if (!user || (previousPlayer && !isSameId(previousPlayer._id, user._id))) {
      yield* put(verifySessionAction());
      if (!previousPlayer && (yield* select(getShouldConfirmEmailWithCode))) yield* endConfirmation();
      return;
    }
    const regulation = yield* select(getInitDataRegulationSelector);
    if (checksPosition(action) && regulation === EInitDataRegulation.ONTARIO) {
      const isSignIn = true;
      yield* put(checkGeoPosition(isSignIn));
    }
    yield* put(setUserLogged(user));
    // The player has signed in outside the app, so init data is still that of a visitor.
    if (!previousPlayer) yield* put(getInitDataAction({ partner: settings.partner }));
  } catch (error) {
    if (!(error instanceof ConfirmEmailWithEnterCodeException)) throw error;
    yield* put(setShowEmailConfirmationWithCode(parseEmailCodeException(error)));
    if (yield* select(getUserIsLogged)) yield* put(sagaAuthModal(EAuthModalNames.confirmEmailByCodeModal));
  }
}

/** The link in the e-mail has confirmed the address in another browser. */
function* endConfirmation() {
  yield* put(setShowEmailConfirmationWithCode({}));
  // Closes the code modal, as after a correct code.
  yield* put(setUserEmailCodeStatus(ERequestStatus.FULFILLED));
}

function* refetchPlayer() {
  if (yield* select(getUserIsLogged)) {
    yield* put(inBackground(getUserInfo()));
  } else if (yield* select(getShouldConfirmEmailWithCode)) {
    // The link in the e-mail may have signed the visitor in, which requires a position check.
    const isGPS = true;
    yield* put(inBackground(getUserInfo(isGPS)));
  }
}
