import { call, delay, put, race, select, take } from 'typed-redux-saga';
import { getLoggedUserCurrency } from '@/_services/user/selectors';
import type { RootState } from '@/app/state';
import { NoAnswerException } from '@/core/http/exceptions';
import { getIsMaltaSelector, getIsMobileSelector } from '@/core/init-data/selectors';
import { logFailure } from '@/core/log';
import { context } from '@/core/saga/context';
import { takeEach, takeNewest } from '@/core/saga/watchers';
import { userAuthLogout } from '@/core/session/actions';
import { removeAllModal } from '@/system/modals/actions';
import { isModalExist } from '@/system/modals/selectors';
import { endNotification, hideNotification, removeAllNotification } from '@/system/notifications/actions';
import { isNotificationExist } from '@/system/notifications/selectors';
import { errorNotice } from '@/system/notifications/system';
import { findOutcome } from '@/system/requests/requestAndVerify';
import {
  exitRealityCheckTimer,
  resumeRealityCheckTimer,
  startRealityCheckTimer,
  stopRealityCheckTimer,
} from '../actions';
import type { ResponsibleGamingAPI } from '../api';
import { EResponsibleGamingModalNames, sagaResponsibleGamingModal } from '../modals';
import { EResponsibleGamingNotificationNames, sagaResponsibleGamingNotification } from '../notifications';
import { getOpenGameSessions, getRealityCheckPeriod, getRealityCheckStatus } from '../selectors';
import { ERealityCheckState, type GameSession } from '../types';

/** How often the wait looks at the clocks. */
const STEP = 1000;

/** The player isn't left before a covered game, nor signed in, for longer than this if the server keeps silent. */
const PATIENCE = 5000;

const { gameRealityCheckModal } = EResponsibleGamingModalNames;
const { gameRealityCheckAlert } = EResponsibleGamingNotificationNames;

const isAsked = (state: RootState) =>
  isModalExist(gameRealityCheckModal)(state) || isNotificationExist(gameRealityCheckAlert)(state);

/** Whatever may take the question away. */
const closings = [removeAllModal, hideNotification, endNotification, removeAllNotification].map(({ type }) => type);

/** Runs the wait for the next check. Another start begins it anew; a stop, an exit and the player's leaving end it. */
export function* startRealityCheckTimerSaga() {
  yield* takeNewest(startRealityCheckTimer, realityCheckWorker, {
    until: [stopRealityCheckTimer, exitRealityCheckTimer],
    survivesCurrencyChange: true,
  });
}

/** The state has changed already, and with it the games: what follows only tells the server and the player. */
export function* sendRealityCheckStateSaga() {
  yield* takeNewest(stopRealityCheckTimer, askPlayer, { survivesCurrencyChange: true });
  yield* takeEach(resumeRealityCheckTimer, playOn, { until: [stopRealityCheckTimer, exitRealityCheckTimer] });
  yield* takeEach(exitRealityCheckTimer, leave);
}

function* realityCheckWorker({ time }: ReturnType<typeof startRealityCheckTimer>) {
  yield* pass(time);
  yield* put(stopRealityCheckTimer());
}

/**
 * Timers and the engine's own count may stand still while the phone sleeps, and the phone's clock can be set. The time
 * is over as soon as either says so: a check may come early, but never late.
 */
function* pass(time: number) {
  const [clock, count] = [Date.now(), performance.now()];
  const measure = () => time - Math.max(Date.now() - clock, performance.now() - count);
  for (let left = time; left > 0; left = measure()) yield* delay(Math.min(left, STEP));
}

/** Settled once the server has held the games, or never will. */
let held: Promise<unknown> = Promise.resolve();

function* askPlayer() {
  const data = yield* tellServer((api, sessions) => {
    const request = api.sendRealityCheckStop(sessions);
    held = request.catch(() => undefined);
    return request;
  });
  const hasFigures = (yield* select(getIsMaltaSelector)) && Object.keys(data ?? {}).length > 0;
  const currency = yield* select(getLoggedUserCurrency);
  const settings = { realityCheckData: hasFigures ? { ...data, currency } : undefined };

  // Before whatever window or notice is open.
  const prompt = (yield* select(getIsMobileSelector))
    ? sagaResponsibleGamingModal(gameRealityCheckModal, settings, true)
    : sagaResponsibleGamingNotification(gameRealityCheckAlert, {
        status: 'warning',
        delay: Number.POSITIVE_INFINITY,
        isUrgent: true,
        settings,
      });

  // Whoever closes all windows, as on the way to the cashier, or pushes notices aside doesn't mean this one: the games
  // would stay covered.
  do {
    if (!(yield* select(isAsked))) yield* put(prompt);
    yield* take(closings);
    // An answer closes the question first.
    yield* delay(0);
  } while ((yield* select(getRealityCheckStatus)) === ERealityCheckState.STOP);
}

function* playOn() {
  const period = yield* select(getRealityCheckPeriod);
  if (period) yield* put(startRealityCheckTimer(period));
  const { isLate } = yield* race({ isHeld: call(() => held), isLate: delay(0) });
  yield* letGo();
  if (!isLate) return;
  // What comes to the server last, counts there.
  yield* call(() => held);
  yield* letGo();
}

/** The server holds the games until it hears of this, so it is told until it answers. */
function* letGo() {
  const resume = () => reachServer((api, sessions) => api.sendRealityCheckResume(sessions));
  try {
    yield* resume();
  } catch (error) {
    logFailure(error);
    if (error instanceof NoAnswerException) yield* call(findOutcome<void>, resume);
    else yield* put(errorNotice(error));
  }
}

function* leave() {
  yield* tellServer((api, sessions) => api.sendRealityCheckExit(sessions));
  yield* put(userAuthLogout());
}

type Sending<Data> = (api: ResponsibleGamingAPI, sessions: GameSession[]) => Promise<Data>;

/** Gives the answer's data. A failure is told and ends nothing: a check that depends on the server is none. */
function* tellServer<Data>(send: Sending<Data>) {
  try {
    return yield* reachServer(send);
  } catch (error) {
    logFailure(error);
    yield* put(errorNotice(error));
    return undefined;
  }
}

function* reachServer<Data>(send: Sending<Data>) {
  const { ProfileLimits } = yield* context('API');
  const sessions = yield* select(getOpenGameSessions);
  const { data, silence } = yield* race({ data: call(send, ProfileLimits, sessions), silence: delay(PATIENCE) });
  if (silence) throw new NoAnswerException('No answer');
  return data;
}
