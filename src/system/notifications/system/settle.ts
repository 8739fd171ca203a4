import { call, delay, put, race, type SagaGenerator, select, take } from 'typed-redux-saga';
import type { UserRecord } from '@/_services/user/records';
import type { RootState } from '@/app/state';
import { DemandException, NoAnswerException } from '@/core/http/exceptions';
import { isSameId } from '@/core/http/isSameId';
import { logFailure } from '@/core/log';
import { eventsMissed } from '@/core/realtime/actions';
import { getSocket } from '@/core/realtime/socket';
import { context } from '@/core/saga/context';
import { ESystemNotificationNames, sagaSystemNotification, sagaSystemNotificationClose } from './notifications';

const PAUSE = 3_000;
const NOTHING_DONE = 'This did not go through, and nothing has changed. Please try again.';

/**
 * What the answer would have said, as far as the server's state tells it; `false` if the server has not done it; nothing
 * if the state can't tell. Of what a player has done, it gets the player's record.
 */
type Learn<Answer> = (user?: UserRecord) => SagaGenerator<Answer | false | undefined>;

interface Telling {
  /** For a workflow that says nothing of a success: who has read that it isn’t known yet hears how it has ended. */
  tellsSuccess?: boolean;
}

/**
 * Has the server change something, and gives its answer. If that gets lost, `learn` asks for the state that would have
 * changed, as soon as the server can be reached; until then the player hears that it isn't known yet. What the server
 * demands in the place of that state is an answer, too: it is thrown.
 *
 *     const { limits } = yield* settle(() => Limits.save(wanted), function* () {
 *       const limits = yield* call(() => Limits.load());
 *       return isSame(limits, wanted) && { limits };
 *     });
 *     yield* settle(() => User.acceptRules(), fromRecord((user) => Boolean(user.rules_accepted) && {}));
 *
 * Only a record that names the change, and didn't before the request, proves it. A balance, a count or an empty list may have other reasons: where there
 * is no more, leave `learn` out, and the player is asked to look.
 */
export function* settle<Answer>(
  request: () => Promise<Answer>,
  learnAnswer: Learn<Answer> = cannotTell,
  telling?: Telling,
) {
  const learn = yield* asSamePlayer(learnAnswer);
  try {
    const answer = yield* call(send<Answer>, request, learn);
    // No event tells what has changed with it.
    if (!getSocket().connected) yield* put(eventsMissed());
    return answer;
  } catch (error) {
    if (!(error instanceof NoAnswerException)) throw error;
    logFailure(error);
    const outcome = yield* call(learnOutcome<Answer>, learn, telling);
    if (outcome === undefined) throw error;
    if (outcome === false) throw new NoAnswerException(error.message, NOTHING_DONE);
    yield* put(eventsMissed());
    return outcome;
  }
}

function* cannotTell(): SagaGenerator<undefined> {}

/** Learns it from the player's record. */
export const fromRecord = <Answer>(read: (user: UserRecord) => Answer | false | undefined): Learn<Answer> =>
  function* (known) {
    const user = known ?? (yield* loadPlayer());
    return user && read(user);
  };

/** What the server says to nobody, or to someone else, tells nothing of what a player has done. */
function* asSamePlayer<Answer>(learn: Learn<Answer>) {
  const player = yield* select(({ user }: Partial<RootState>) => user?.user);
  if (!player) return learn;
  return function* () {
    const user = yield* loadPlayer();
    return isSameId(user?._id, player._id) ? yield* call(learn, user) : undefined;
  };
}

function* loadPlayer() {
  const { User } = yield* context('API');
  return (yield* call(() => User.getUserInfo())).user;
}

/**
 * An answer that a gap has swallowed would be waited for until the request's time is over. So what is done counts at
 * once; what isn't may still be under way.
 */
function* send<Answer>(request: () => Promise<Answer>, learn: Learn<Answer>): SagaGenerator<Answer> {
  const answering = request();
  while (true) {
    const { missed, answer } = yield* race({ missed: take(eventsMissed), answer: call(() => answering) });
    if (!missed) return answer as Answer;
    try {
      const outcome = yield* call(learn);
      if (outcome) return outcome;
    } catch (error) {
      if (error instanceof DemandException) throw error;
      logFailure(error);
    }
  }
}

/** The notice stands for all whose outcome isn't known yet. */
let open = 0;

/** Asks until it is known, and tells the player meanwhile that it isn’t yet. */
export function* learnOutcome<Answer>(learn: Learn<Answer>, { tellsSuccess }: Telling = {}) {
  let isTold = false;
  let noes = 0;
  try {
    while (true) {
      try {
        const outcome = yield* call(learn);
        if (outcome === false) noes += 1;
        if (outcome && isTold && tellsSuccess) yield* put(done);
        // The server may still be at it: only the second no counts.
        if (outcome !== false || noes > 1) return outcome;
      } catch (error) {
        if (error instanceof DemandException) throw error;
        // Whatever else keeps the state from being read will do so the next time, too.
        if (!(error instanceof NoAnswerException)) return void logFailure(error);
        if (!isTold) {
          isTold = true;
          open += 1;
          yield* put(unknown);
        }
      }
      yield* delay(PAUSE);
    }
  } finally {
    if (isTold) open -= 1;
    if (isTold && !open) yield* put(sagaSystemNotificationClose(ESystemNotificationNames.outcomeUnknown));
  }
}

const unknown = sagaSystemNotification(ESystemNotificationNames.outcomeUnknown, {
  status: 'warning',
  delay: Number.POSITIVE_INFINITY,
  showOnAllPages: true,
});

const done = sagaSystemNotification(ESystemNotificationNames.outcomeDone, { status: 'success' });
