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
 * Every way in leads through here. `request` asks the server, and gives its answer, or nothing if there is more to do
 * first. Says whether the player is in. What a new account's answer changes in init data counts also when it is blocked.
 *
 * Its workflow is dropped (`endOfAttempt`) when the player begins another attempt or gives this one up. The server may
 * let them in all the same, so its session ends with the attempt.
 */
export function* letIn(request: Request, choosePath: ChoosePath, isNew = false) {
  // By a call, as in `withStatus`: else a dropped workflow would go on as if the player were in.
  return yield* call(tryToEnter, request, choosePath, isNew);
}

function* tryToEnter(request: Request, choosePath: ChoosePath, isNew: boolean) {
  const session = playerSession();
  // Players confirm their address in the session that they have.
  const isVisitor = !(yield* select(getUserIsLogged));
  // The attempt that this one drops holds all requests back until its session has ended.
  yield* delay(0);
  const { service } = (yield* context('API')).UserAuthentication;
  try {
    service.isSigningIn = true;
    const answer = (yield* call(request)) as SignInAnswer | undefined;
    if (!answer) return false;
    const { user, init_data_change: change } = requireUser(answer);
    const regulation = change ? change.regulation : yield* select(getInitDataRegulationSelector);
    if (isVisitor && !(yield* isInPlace(regulation))) return false;

    yield* enterNextSession();
    yield* put(userLoginSuccess(user, choosePath(answer)));
    if (change && (isNew || !user.blocked)) yield* applyInitDataChange(change, user);
    // The answer got lost, and with it the player's menus.
    if (!change && isVisitor) yield* put(getInitDataAction({ partner: settings.partner }));
    yield* spawn(identifyVisitor);
    return true;
  } finally {
    service.isSigningIn = false;
    const isNobodyIn = session === playerSession() && !(yield* select(getUserIsLogged));
    if (isNobodyIn && (yield* cancelled())) yield* spawn(renewSession);
  }
}

/** In Ontario nobody gets in before their position is known. */
function* isInPlace(regulation?: EInitDataRegulation) {
  if (regulation !== EInitDataRegulation.ONTARIO) return true;
  const result = yield* putAndWait(checkGeoPosition(true), checkGeoPositionResultAction);
  return Boolean(result?.isIn);
}
