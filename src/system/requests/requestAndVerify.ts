import { call, delay, put, race, type SagaGenerator, select, take } from 'typed-redux-saga';
import type { UserRecord } from '@/_services/user/records';
import type { RootState } from '@/app/state';
import { ActionRequiredException, UnusableResponseException } from '@/core/http/exceptions';
import { isSameId } from '@/core/http/readers';
import { logFailure } from '@/core/log';
import { eventsMissed } from '@/core/realtime/actions';
import { getSocket } from '@/core/realtime/socket';
import { markRequests } from '@/core/redux/patchLog';
import { context } from '@/core/saga/context';
import {
  ESystemNotificationNames,
  sagaSystemNotification,
  sagaSystemNotificationClose,
} from '@/system/notifications/system';

/** Delay between two checks of the server's state, in ms. */
const CHECK_INTERVAL = 3_000;
const NOTHING_DONE = 'This did not go through, and nothing has changed. Please try again.';

/**
 * Finds out from the server's state whether the change was made. Returns
 * - the data that the lost response would have contained, or `{}` if the caller needs none;
 * - `false` if the change wasn't made;
 * - undefined if that can't be found out.
 */
type Verify<Data> = (user?: UserRecord) => SagaGenerator<Data | false | undefined>;

interface Options {
  showsLateSuccess?: boolean;
}

/**
 * Sends a request that changes something, and returns its response. If the response is lost, `verify` finds out whether
 * the change was made.
 *
 *     const { limits } = yield* requestAndVerify(() => Limits.save(wanted), function* () {
 *       const limits = yield* call(() => Limits.load());
 *       return isSame(limits, wanted) && { limits };
 *     });
 *     yield* requestAndVerify(() => User.acceptRules(), fromPlayerRecord((user) => (user.rules_accepted ? {} : false)));
 *
 * `verify` needs state that only this change can have produced: a balance or a count can change for other reasons.
 * Without such state, leave `verify` out.
 */
export function* requestAndVerify<Data>(
  request: () => Promise<Data>,
  verify: Verify<Data> = cannotVerify,
  options?: Options,
) {
  const verifyForSamePlayer = yield* forSamePlayer(verify);
  try {
    const response = yield* call(sendAndVerify<Data>, request, verifyForSamePlayer);
    // Without a realtime connection, other data that the change affects must be refetched.
    if (!getSocket().connected) yield* put(eventsMissed());
    return response;
  } catch (error) {
    if (!(error instanceof UnusableResponseException)) throw error;
    logFailure(error);
    const outcome = yield* call(findOutcome<Data>, verifyForSamePlayer, options);
    if (outcome === undefined) throw error;
    if (outcome === false) throw new UnusableResponseException(error.message, NOTHING_DONE);
    // Events may have been lost with the response.
    yield* put(eventsMissed());
    return outcome;
  }
}

function* cannotVerify(): SagaGenerator<undefined> {}

export const fromPlayerRecord = <Data>(read: (user: UserRecord) => Data | false | undefined): Verify<Data> =>
  function* (loadedUser) {
    const user = loadedUser ?? (yield* loadPlayer());
    return user && read(user);
  };

/** Wraps `verify`: the outcome is unknown if the session has ended or now belongs to another player. */
function* forSamePlayer<Data>(verify: Verify<Data>) {
  const player = yield* select(({ user }: Partial<RootState>) => user?.user);
  if (!player) return verify;
  return function* () {
    const user = yield* loadPlayer();
    return isSameId(user?._id, player._id) ? yield* call(verify, user) : undefined;
  };
}

function* loadPlayer() {
  const { User } = yield* context('API');
  return (yield* call(() => User.getUserInfo())).user;
}

/**
 * Sends the request and waits for its response. After a lost connection the response may never come, so the change is
 * verified at once. If it wasn't made yet, the wait continues, since the request may still be running.
 */
function* sendAndVerify<Data>(request: () => Promise<Data>, verify: Verify<Data>): SagaGenerator<Data> {
  const response = request();
  while (true) {
    const { mayBeLost, data } = yield* race({
      // `eventsMissed` is dispatched when the connection is back, and at intervals while there is none.
      mayBeLost: take(eventsMissed),
      data: call(() => response),
    });
    if (!mayBeLost) return data as Data;
    try {
      const outcome = yield* call(verifyApart<Data>, verify);
      if (outcome) return outcome;
    } catch (error) {
      if (error instanceof ActionRequiredException) throw error;
      logFailure(error);
    }
  }
}

/**
 * Calls `verify` with request numbers of its own (`patchLog.ts`), so that a late response to the caller's request
 * doesn't count as newer than it is.
 */
function* verifyApart<Data>(verify: Verify<Data>) {
  yield* markRequests({ isLoad: false });
  return yield* call(verify);
}

/** Number of requests for which the notice `requestOutcomeUnknown` is shown. */
let unknownOutcomes = 0;

/** Calls `verify` until the server answers, and shows a notice meanwhile. */
export function* findOutcome<Data>(verify: Verify<Data>, { showsLateSuccess }: Options = {}) {
  let isNoticeShown = false;
  let denials = 0;
  try {
    while (true) {
      try {
        const outcome = yield* call(verify);
        if (outcome === false) denials += 1;
        if (outcome && isNoticeShown && showsLateSuccess) yield* put(requestSucceeded);
        // The server may still be processing the request, so a first `false` isn't final.
        if (outcome !== false || denials > 1) return outcome;
      } catch (error) {
        if (error instanceof ActionRequiredException) throw error;
        // Another attempt would end with the same error.
        if (!(error instanceof UnusableResponseException)) return void logFailure(error);
        if (!isNoticeShown) {
          isNoticeShown = true;
          unknownOutcomes += 1;
          yield* put(requestOutcomeUnknown);
        }
      }
      yield* delay(CHECK_INTERVAL);
    }
  } finally {
    if (isNoticeShown) {
      unknownOutcomes -= 1;
      if (!unknownOutcomes) yield* put(sagaSystemNotificationClose(ESystemNotificationNames.requestOutcomeUnknown));
    }
  }
}

const requestOutcomeUnknown = sagaSystemNotification(ESystemNotificationNames.requestOutcomeUnknown, {
  status: 'warning',
  delay: Number.POSITIVE_INFINITY,
  showOnAllPages: true,
});

const requestSucceeded = sagaSystemNotification(ESystemNotificationNames.requestSucceeded, { status: 'success' });
