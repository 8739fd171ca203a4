import { call, cancelled, delay, put, select, spawn } from 'typed-redux-saga';
import { requireUser } from '@/_services/user/requireUser';
import { getUserIsLogged } from '@/_services/user/selectors';
import { getInitDataAction } from '@/core/init-data/actions';
import { EInitDataRegulation } from '@/core/init-data/enums';
import { getInitDataRegulationSelector } from '@/core/init-data/selectors';
import { context } from '@/core/saga/context';
import { putAndWait } from '@/core/saga/putAndWait';
import { userLoginSuccess } from '@/core/session/actions';
import { enterNextSession, playerSession } from '@/core/session/playerSession';
import { settings } from '@/core/settings';
import { applyInitDataChange } from './authentication/initDataChange';
import { renewSession } from './authentication/sagas/signOut';
import { identifyVisitor } from './authentication/visitorId';
import { checkGeoPosition, checkGeoPositionResultAction } from './geo-position/actions';
import type { SignInAnswer } from './records';

type Request = () => Generator<unknown, SignInAnswer | undefined> | Promise<SignInAnswer | undefined>;
type ChoosePath = (answer: SignInAnswer) => string | undefined;

/**
 * Completes every kind of sign-in and registration. `request` returns the server's response, or undefined if the player
 * has to do something else first. Returns whether the player is signed in. For a new account (`isNew`) changes of init
 * data apply even if it is blocked. `signInCancelActions` cancels the calling workflow. The server may have signed the player
 * in by then, so the session is renewed.
 */
export function* signInWith(request: Request, choosePath: ChoosePath, isNew = false) {
  // Needs `call`: with `yield*` alone, a cancelled workflow would continue as if the player were signed in.
  return yield* call(signIn, request, choosePath, isNew);
}

function* signIn(request: Request, choosePath: ChoosePath, isNew: boolean) {
  const session = playerSession();
  // Signed-in players come here to confirm their address.
  const isVisitor = !(yield* select(getUserIsLogged));
  // A sign-in that this one cancels first blocks all requests, until its session has ended.
  yield* delay(0);
  const { service } = (yield* context('API')).UserAuthentication;
  try {
    service.isSigningIn = true;
    const answer = (yield* call(request)) as SignInAnswer | undefined;
    if (!answer) return false;
    const { user, init_data_change: change } = requireUser(answer);
    const regulation = change ? change.regulation : yield* select(getInitDataRegulationSelector);
    if (isVisitor && !(yield* isPositionAllowed(regulation))) return false;

    yield* enterNextSession();
    yield* put(userLoginSuccess(user, choosePath(answer)));
    if (change && (isNew || !user.blocked)) yield* applyInitDataChange(change, user);
    // The response was lost, and with it the player's init data.
    if (!change && isVisitor) yield* put(getInitDataAction({ partner: settings.partner }));
    yield* spawn(identifyVisitor);
    return true;
  } finally {
    service.isSigningIn = false;
    const isNobodyIn = session === playerSession() && !(yield* select(getUserIsLogged));
    if (isNobodyIn && (yield* cancelled())) yield* spawn(renewSession);
  }
}

/** In Ontario the position has to be checked before the sign-in. */
function* isPositionAllowed(regulation?: EInitDataRegulation) {
  if (regulation !== EInitDataRegulation.ONTARIO) return true;
  const result = yield* putAndWait(checkGeoPosition(true), checkGeoPositionResultAction);
  return Boolean(result?.isIn);
}
