import { call, cancelled, delay, put, select, spawn } from 'typed-redux-saga';
import { requireUser } from '@/_services/user/requireUser';
import { getUserId, getUserIsLogged } from '@/_services/user/selectors';
import { isSameId } from '@/core/http/readers';
import { getInitDataAction } from '@/core/init-data/actions';
import { EInitDataRegulation } from '@/core/init-data/enums';
import { getInitDataRegulationSelector } from '@/core/init-data/selectors';
import { context } from '@/core/saga/context';
import { putAndWait } from '@/core/saga/putAndWait';
import { userLoginSuccess } from '@/core/session/actions';
import { enterNextSession, getPlayerSession } from '@/core/session/playerSession';
import { settings } from '@/core/settings';
import { applyInitDataChange } from './authentication/initDataChange';
import { renewSession } from './authentication/sagas/signOut';
import { identifyVisitor } from './authentication/visitorId';
import { checkGeoPosition, checkGeoPositionResultAction } from './geo-position/actions';
import type { SignInResponse } from './records';

type SendRequest = () => Generator<unknown, SignInResponse | undefined> | Promise<SignInResponse | undefined>;
type ChoosePath = (response: SignInResponse) => string | undefined;

interface Options {
  appliesInitDataIfBlocked?: boolean;
}

/**
 * Completes a sign-in or registration. `request` returns undefined if the player has to do something else first.
 *
 * The `takeEach` of the calling saga needs `until: signInCancelActions`, so that players can leave the page.
 */
export const signInWith = (request: SendRequest, choosePath: ChoosePath, options: Options = {}) =>
  // Not `yield* signIn(…)`: after a cancellation, the caller would continue, since `signIn` yields in its `finally`.
  call(signIn, request, choosePath, options);

function* signIn(request: SendRequest, choosePath: ChoosePath, { appliesInitDataIfBlocked = false }: Options) {
  const session = getPlayerSession();
  // Signed-in players also use this saga, to confirm their e-mail address by code.
  const isVisitor = !(yield* select(getUserIsLogged));
  // Lets an older sign-in, cancelled by this one, start a new session first (see `finally`).
  yield* delay(0);
  const { service } = (yield* context('API')).UserAuthentication;
  try {
    // Allows the old player's cookies after a failed sign-out, since a sign-in replaces them.
    service.isSigningIn = true;
    const response = (yield* call(request)) as SignInResponse | undefined;
    if (!response) return false;
    const { user, init_data_change: change } = requireUser(response);
    const regulation = change ? change.regulation : yield* select(getInitDataRegulationSelector);
    if (isVisitor && !(yield* isPositionAllowed(regulation))) return false;

    // Without this, `userLoginSuccess` would also cancel this saga.
    yield* enterNextSession();
    const isSamePlayer = !isVisitor && isSameId(user._id, yield* select(getUserId));
    yield* put(userLoginSuccess(user, choosePath(response), isSamePlayer));
    if (change && (appliesInitDataIfBlocked || !user.blocked)) yield* applyInitDataChange(change, user);
    // After a lost response, `request` returns only the player, so the init data is loaded separately.
    if (!change && isVisitor) yield* put(getInitDataAction({ partner: settings.partner }));
    yield* spawn(identifyVisitor);
    return true;
  } finally {
    service.isSigningIn = false;
    const isStillVisitor = session === getPlayerSession() && !(yield* select(getUserIsLogged));
    // The server may complete a cancelled sign-in, so the app continues with a new session.
    if (isStillVisitor && (yield* cancelled())) yield* spawn(renewSession);
  }
}

function* isPositionAllowed(regulation?: EInitDataRegulation) {
  if (regulation !== EInitDataRegulation.ONTARIO) return true;
  const isFirst = true;
  const result = yield* putAndWait(checkGeoPosition(isFirst), checkGeoPositionResultAction);
  return Boolean(result?.isIn);
}
