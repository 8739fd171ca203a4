import { call, delay, fork, put, race, select, take } from 'typed-redux-saga';
import { syncCurrency } from '@/_services/user/sagas/currencies';
import { getLoggedUserCurrency } from '@/_services/user/selectors';
import type { RootState } from '@/app/state';
import { UnusableResponseException } from '@/core/http/exceptions';
import { getIsMaltaSelector, getIsMobileSelector } from '@/core/init-data/selectors';
import { logFailure } from '@/core/log';
import { context } from '@/core/saga/context';
import { takeEach, takeNewest } from '@/core/saga/watchers';
import { userAuthLogout } from '@/core/session/actions';
import { isOfflineScreenShown } from '@/platform/reachability';
import { changeModal, removeAllModal, showModal } from '@/system/modals/actions';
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
import type { RealityCheckData } from '../records';
import { getOpenGameSessions, getRealityCheckPeriod, getRealityCheckStatus } from '../selectors';
import { ERealityCheckState, type GameSession } from '../types';

/** Interval at which the timer checks the clocks, in ms. */
const CHECK_INTERVAL = 1000;

/** Request timeout in ms. Short, because the games are paused and the player waits. */
const REQUEST_TIMEOUT = 5000;

const { gameRealityCheckModal } = EResponsibleGamingModalNames;
const { gameRealityCheckAlert } = EResponsibleGamingNotificationNames;

const isPromptOpen = (state: RootState) =>
  isModalExist(gameRealityCheckModal)(state) || isNotificationExist(gameRealityCheckAlert)(state);

const closingActions = [removeAllModal, hideNotification, endNotification, removeAllNotification].map(
  ({ type }) => type,
);

export function* startRealityCheckTimerSaga() {
  yield* takeNewest(startRealityCheckTimer, realityCheckWorker, {
    until: [stopRealityCheckTimer, exitRealityCheckTimer],
    survivesCurrencyChange: true,
  });
}

export function* sendRealityCheckStateSaga() {
  yield* takeNewest(stopRealityCheckTimer, promptPlayer, { survivesCurrencyChange: true });
  yield* takeEach(resumeRealityCheckTimer, resumePlay, { until: [stopRealityCheckTimer, exitRealityCheckTimer] });
  yield* takeEach(exitRealityCheckTimer, exitPlay);
}

function* realityCheckWorker({ time }: ReturnType<typeof startRealityCheckTimer>) {
  yield* waitFor(time);
  yield* put(stopRealityCheckTimer());
}

function* waitFor(time: number) {
  const [clock, uptime] = [Date.now(), performance.now()];
  // `performance.now()` may pause while the phone sleeps, and the player can change `Date.now()`.
  const getRemaining = () => time - Math.max(Date.now() - clock, performance.now() - uptime);
  for (let remaining = time; remaining > 0; remaining = getRemaining())
    yield* delay(Math.min(remaining, CHECK_INTERVAL));
}

/** The running request that pauses the games on the server. Resolves even if it fails. */
let pauseRequest: Promise<RealityCheckData | undefined> | undefined;

/** The sessions that the last check has paused. Their games may close before the player answers. */
let pausedSessions: GameSession[] = [];

function* promptPlayer() {
  pausedSessions = yield* select(getOpenGameSessions);
  const data = yield* notifyServer((api, sessions) => {
    const request = api.sendRealityCheckStop(sessions);
    const markEnded = () => {
      pauseRequest = undefined;
    };
    pauseRequest = request.catch(() => undefined).finally(markEnded);
    return request;
  });
  let prompt = yield* createPrompt(data);
  const lateRequest = data ? undefined : pauseRequest;
  if (lateRequest) {
    yield* fork(function* addLateResults() {
      prompt = yield* createPrompt(yield* call(() => lateRequest));
      if (showModal.match(prompt)) yield* put(changeModal(prompt.modal));
    });
  }

  // Reopens the prompt if it was closed without an answer. Otherwise the games would stay paused.
  do {
    if (!(yield* select(isPromptOpen))) yield* put(prompt);
    yield* take(closingActions);
    // The buttons close the prompt before they dispatch the answer.
    yield* delay(0);
  } while ((yield* select(getRealityCheckStatus)) === ERealityCheckState.STOP);
}

function* createPrompt(data?: RealityCheckData) {
  // Only Malta requires the results of the session.
  const hasFigures = (yield* select(getIsMaltaSelector)) && Object.keys(data ?? {}).length > 0;
  if (hasFigures) yield* updateCurrency();
  const currency = yield* select(getLoggedUserCurrency);
  const settings = { realityCheckData: hasFigures ? { ...data, currency } : undefined };

  const untilClosed = Number.POSITIVE_INFINITY;
  // Takes precedence over any open modal or notification.
  return (yield* select(getIsMobileSelector))
    ? sagaResponsibleGamingModal(gameRealityCheckModal, settings, true)
    : sagaResponsibleGamingNotification(gameRealityCheckAlert, {
        status: 'warning',
        delay: untilClosed,
        isUrgent: true,
        settings,
      });
}

/** Reloads the player's currency, which another device may have changed. */
function* updateCurrency() {
  try {
    yield* race([call(syncCurrency), delay(REQUEST_TIMEOUT)]);
  } catch (error) {
    logFailure(error);
  }
}

function* resumePlay() {
  const period = yield* select(getRealityCheckPeriod);
  if (period) yield* put(startRealityCheckTimer(period));
  const runningPause = pauseRequest;
  yield* resumeOnServer();
  if (!runningPause) return;
  // The pause request may reach the server after the resume request, so resume again once it has ended.
  yield* call(() => runningPause);
  yield* resumeOnServer();
}

/** Resumes the games on the server, with retries: they stay paused there until it gets this request. */
function* resumeOnServer() {
  const resumeGames = () => sendWithTimeout((api, sessions) => api.sendRealityCheckResume(sessions));
  try {
    yield* resumeGames();
  } catch (error) {
    logFailure(error);
    // Repeats the request until the server answers.
    if (error instanceof UnusableResponseException) yield* call(findOutcome<void>, resumeGames);
    else yield* put(errorNotice(error));
  }
}

function* exitPlay() {
  yield* notifyServer((api, sessions) => api.sendRealityCheckExit(sessions));
  yield* put(userAuthLogout());
}

type Send<Data> = (api: ResponsibleGamingAPI, sessions: GameSession[]) => Promise<Data>;

/** An error only shows a notice, because the check must go on without the server. */
function* notifyServer<Data>(send: Send<Data>) {
  try {
    return yield* sendWithTimeout(send);
  } catch (error) {
    logFailure(error);
    if (!isOfflineScreenShown()) yield* put(errorNotice(error));
    return undefined;
  }
}

function* sendWithTimeout<Data>(send: Send<Data>) {
  const { ProfileLimits } = yield* context('API');
  const sessions = yield* select(getOpenGameSessions);
  const closedSessions = pausedSessions.filter(({ session }) => !sessions.some((open) => open.session === session));
  const { data, isTimedOut } = yield* race({
    data: call(send, ProfileLimits, [...sessions, ...closedSessions]),
    isTimedOut: delay(REQUEST_TIMEOUT),
  });
  if (isTimedOut) throw new UnusableResponseException('No answer');
  return data;
}
