import { call, delay, put, race, type SagaGenerator, select, take } from 'typed-redux-saga';
import type { UserRecord } from '@/_services/user/records';
import type { RootState } from '@/app/state';
import { ActionRequiredException, NoResponseException } from '@/core/http/exceptions';
import { logFailure } from '@/core/log';
import { eventsMissed } from '@/core/realtime/actions';
import { getSocket } from '@/core/realtime/socket';
import { context } from '@/core/saga/context';
import {
  ESystemNotificationNames,
  sagaSystemNotification,
  sagaSystemNotificationClose,
} from '@/system/notifications/system';

/** Delay between two checks of the server's state, in ms. */
const PAUSE = 3_000;
const NOTHING_DONE = 'This did not go through, and nothing has changed. Please try again.';

/**
 * Reads from the server's state whether the change was made. Returns what the lost response would have held, `false` if
 * the change wasn't made, or undefined if the state can't tell. Gets the player's record if it is at hand.
 */
type Verify<Answer> = (user?: UserRecord) => SagaGenerator<Answer | false | undefined>;

interface Options {
  /** Also shows a notice for success, if the player was told that the outcome is unknown. */
  announcesSuccess?: boolean;
}

/**
 * Sends a request that changes something, and returns its response. If the response is lost, `verify` finds out whether
 * the change was made, as soon as the server can be reached. Until then a notice says that the outcome is unknown.
 *
 *     const { limits } = yield* requestAndVerify(() => Limits.save(wanted), function* () {
 *       const limits = yield* call(() => Limits.load());
 *       return isSame(limits, wanted) && { limits };
 *     });
 *     yield* requestAndVerify(() => User.acceptRules(), fromPlayerRecord((user) => Boolean(user.rules_accepted) && {}));
 *
 * Only state that names the change, and didn't before the request, proves it. A balance or a count can change for other
 * reasons. Without such state leave `verify` out: the notice then asks the player to check.
 */
export function* requestAndVerify<Answer>(
  request: () => Promise<Answer>,
  verifyAnswer: Verify<Answer> = cannotTell,
  options?: Options,
) {
  const verify = yield* forSamePlayer(verifyAnswer);
  try {
    const answer = yield* call(send<Answer>, request, verify);
    // Without a connection no event tells what else the request has changed.
    if (!getSocket().connected) yield* put(eventsMissed());
    return answer;
  } catch (error) {
    if (!(error instanceof NoResponseException)) throw error;
    logFailure(error);
    const outcome = yield* call(findOutcome<Answer>, verify, options);
    if (outcome === undefined) throw error;
    if (outcome === false) throw new NoResponseException(error.message, NOTHING_DONE);
    yield* put(eventsMissed());
    return outcome;
  }
}

function* cannotTell(): SagaGenerator<undefined> {}

/** Verifies a change by the player's record. */
export const fromPlayerRecord = <Answer>(read: (user: UserRecord) => Answer | false | undefined): Verify<Answer> =>
  function* (known) {
    const user = known ?? (yield* loadPlayer());
    return user && read(user);
  };

/** Ignores the server's state if the session has ended or belongs to another player. */
function* forSamePlayer<Answer>(verify: Verify<Answer>) {
  const player = yield* select(({ user }: Partial<RootState>) => user?.user);
  if (!player) return verify;
  return function* () {
    const user = yield* loadPlayer();
    return user?._id === player._id ? yield* call(verify, user) : undefined;
  };
}

function* loadPlayer() {
  const { User } = yield* context('API');
  return (yield* call(() => User.getUserInfo())).user;
}

/**
 * Waits for the response. After a lost connection it may never come, so the change is verified at once; if it wasn't
 * made yet, the request may still be running.
 */
function* send<Answer>(request: () => Promise<Answer>, verify: Verify<Answer>): SagaGenerator<Answer> {
  const response = request();
  while (true) {
    const { missed, answer } = yield* race({ missed: take(eventsMissed), answer: call(() => response) });
    if (!missed) return answer as Answer;
    try {
      const outcome = yield* call(verify);
      if (outcome) return outcome;
    } catch (error) {
      if (error instanceof ActionRequiredException) throw error;
      logFailure(error);
    }
  }
}

/** Number of requests for which the notice `outcomeUnknown` is shown. */
let unknownOutcomes = 0;

/** Calls `verify` until the server answers, and shows a notice meanwhile. */
export function* findOutcome<Answer>(verify: Verify<Answer>, { announcesSuccess }: Options = {}) {
  let isNoticeShown = false;
  let denials = 0;
  try {
    while (true) {
      try {
        const outcome = yield* call(verify);
        if (outcome === false) denials += 1;
        if (outcome && isNoticeShown && announcesSuccess) yield* put(outcomeDone);
        // The server may still be processing the request, so a first `false` isn't final.
        if (outcome !== false || denials > 1) return outcome;
      } catch (error) {
        if (error instanceof ActionRequiredException) throw error;
        // Any other error would come again.
        if (!(error instanceof NoResponseException)) return void logFailure(error);
        if (!isNoticeShown) {
          isNoticeShown = true;
          unknownOutcomes += 1;
          yield* put(outcomeUnknown);
        }
      }
      yield* delay(PAUSE);
    }
  } finally {
    if (isNoticeShown) unknownOutcomes -= 1;
    if (isNoticeShown && !unknownOutcomes) {
      yield* put(sagaSystemNotificationClose(ESystemNotificationNames.outcomeUnknown));
    }
  }
}

const outcomeUnknown = sagaSystemNotification(ESystemNotificationNames.outcomeUnknown, {
  status: 'warning',
  delay: Number.POSITIVE_INFINITY,
  showOnAllPages: true,
});

const outcomeDone = sagaSystemNotification(ESystemNotificationNames.outcomeDone, { status: 'success' });
