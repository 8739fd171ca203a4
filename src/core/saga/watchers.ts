import type { Action } from '@reduxjs/toolkit';
import { buffers, type Task } from 'redux-saga';
import { actionChannel, call, cancel, flush, fork, put, race, select, take } from 'typed-redux-saga';
import type { RootState } from '@/app/state';
import { NoAnswerException } from '@/core/http/exceptions';
import { languageChanged } from '@/core/language/actions';
import { logFailure } from '@/core/log';
import { expectAnswer, isOnScreen } from '@/core/questions/questions';
import { isUnseen } from '@/core/questions/unseen';
import { eventsMissed } from '@/core/realtime/actions';
import { rememberQuestions } from '@/core/redux/changes';
import type { ActionCreator } from '@/core/redux/defineAction';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { currencyChanged } from '@/core/session/actions';
import { joinSession, untilSessionEnds } from '@/core/session/playerSession';
import { context } from './context';
import { failureIsOver, workFailed } from './failures';
import type { Followed } from './useWork';
import { withStatus } from './withStatus';

type Creator = ActionCreator<string, never[], object>;
type Handler<C extends Creator> = (action: ReturnType<C>) => unknown;

interface Options<C extends Creator> {
  /** Tells the slice how the request goes, where it is to know. */
  status?: (status: ERequestStatus, action: ReturnType<C>) => Action | false;
  /**
   * What the player hears of a failure: a notice, or a workflow that explains it and throws what it doesn't know. Without
   * it, those who wait for the work (`useWork`) hear the usual words, and of all else only the log does.
   */
  tell?: (error: unknown, action: ReturnType<C>) => Action | Generator | undefined;
  /** What empties the place of the answer, and so drops the work and what would be told of it. */
  until?: Creator[];
  /** Without it a sign-in or sign-out drops the work, so that nothing of one player reaches the next. */
  acrossPlayers?: boolean;
}

interface LoadOptions<C extends Creator> extends Options<C> {
  /** Without it a load that another currency or language overtakes begins anew. For what does something instead. */
  acrossCurrencies?: boolean;
}

interface NewestOptions<C extends Creator> extends LoadOptions<C> {
  /** Loads of different keys run side by side; without it there is one load at a time. */
  key?: (action: ReturnType<C>) => unknown;
}

/**
 * Runs the handler for every action, each on its own: a handler that throws is logged and stops nothing else. For what
 * the player does, such as purchases and saves, which go on in whatever currency; the other two are for loads.
 */
export function* takeEach<C extends Creator>(creators: C | C[], handler: Handler<C>, options: Options<C> = {}) {
  yield* fork(function* () {
    while (true) {
      const action = (yield* take(typesOf(creators))) as ReturnType<C>;
      yield* fork(run, withDoubt(handler), action, options);
    }
  });
}

const MAY_BE_DONE =
  'The server has not answered. This may have worked all the same: please check before you try again.';

/** What a visitor does, such as signing in, changes nothing that they would have to look for. */
const isPlayer = (state: Partial<RootState>) => Boolean(state.user?.user);

/** What the server has done of it all the same shows once the screen asks again. */
const withDoubt = <C extends Creator>(handler: Handler<C>) =>
  function* (action: ReturnType<C>) {
    try {
      yield* call(handler, action);
    } catch (error) {
      // One with a text says already what has become of the work.
      const isOpen = error instanceof NoAnswerException && !error.isQuestion && !error.text;
      if (!isOpen || !(yield* select(isPlayer))) throw error;
      yield* put(eventsMissed());
      throw new NoAnswerException(error.message, MAY_BE_DONE);
    }
  };

/** As `takeEach`, but a new action drops what an older one of the same key is still waiting for. */
export function* takeNewest<C extends Creator>(
  creators: C | C[],
  handler: Handler<C>,
  { key = () => undefined, ...options }: NewestOptions<C> = {},
) {
  const running = new Map<unknown, Task[]>();

  yield* fork(function* () {
    while (true) {
      const action = (yield* take(typesOf(creators))) as ReturnType<C>;
      const place = key(action);
      const older = running.get(place) ?? [];
      if (!isUnseen(action)) yield* cancel(older);
      running.set(place, yield* loadBeside(older, handler, action, options));
    }
  });
}

/** For what events refresh: a running load finishes, and all that came meanwhile bring one more. */
export function* takeInTurn<C extends Creator>(creators: C | C[], handler: Handler<C>, options: LoadOptions<C> = {}) {
  const types = typesOf(creators);
  const waiting = yield* actionChannel(types, buffers.expanding<Action>());
  let running: Task[] = [];

  yield* fork(function* () {
    while (true) {
      const first = yield* take(waiting);
      const all = [first, ...([yield* flush(waiting)].flat() as Action[])];
      // Whoever has asked waits for more than what the app asks for by itself.
      const action = (all.findLast((one) => !isUnseen(one)) ?? first) as ReturnType<C>;
      running = yield* loadBeside(running, handler, action, options);
      const newest = running.at(-1);
      yield* race({
        // A load that cancels itself would take with it who joins it.
        done: call(async () => void (await newest?.toPromise())),
        // It may hang.
        missed: take((next: Action) => types.includes(next.type) && isUnseen(next)),
      });
    }
  });
}

/**
 * What is asked for unseen follows a gap: the answer to an older question may come at any moment, or never. So that goes
 * on until the new one is answered.
 */
function* loadBeside<C extends Creator>(
  tasks: Task[],
  handler: Handler<C>,
  action: ReturnType<C>,
  options: LoadOptions<C>,
) {
  const older = tasks.filter((task) => task.isRunning());
  function* loadAndDrop() {
    yield* call(handler, action);
    yield* cancel(older);
  }
  return [...older, yield* fork(load, loadAndDrop, action, isUnseen(action) ? unseen(options) : options)];
}

const typesOf = (creators: Creator | Creator[]) => [creators].flat().map(({ type }) => type);

/** Neither a wait nor a failure shows, but what has come takes the place of an earlier failure. */
const unseen = <C extends Creator>({ status, tell, ...options }: LoadOptions<C>): LoadOptions<C> => ({
  ...options,
  status: status && ((now, action) => now === ERequestStatus.FULFILLED && status(now, action)),
});

function* load<C extends Creator>(
  handler: Handler<C>,
  action: ReturnType<C>,
  { acrossCurrencies, ...options }: LoadOptions<C>,
) {
  const overtaking = acrossCurrencies ? [] : [currencyChanged, languageChanged];
  let end: { overtaken?: Action };
  do {
    end = yield* race({
      overtaken: take(typesOf(overtaking)),
      done: call(run<C>, handler, action, options, true),
    });
    // What is on the screen is asked for again anyway.
  } while (end.overtaken && !isOnScreen(action));
}

function* run<C extends Creator>(handler: Handler<C>, action: ReturnType<C>, options: Options<C>, isLoad = false) {
  const membership = yield* joinSession();
  yield* rememberQuestions(isLoad);
  const endAnswer = expectAnswer(action);
  try {
    yield* race({
      ...(!options.acrossPlayers && { left: call(untilSessionEnds, membership) }),
      done: call(attempt, handler, action, options),
    });
  } catch (error) {
    logFailure(error);
  } finally {
    endAnswer();
    (action as Followed).onEnd?.();
  }
}

/** The notices of failures that nothing has made up for, by what has failed. */
const told = new Map<string, Action[]>();

function* attempt<C extends Creator>(
  handler: Handler<C>,
  action: ReturnType<C>,
  { status, tell, until = [] }: Options<C>,
) {
  const work = () => handler(action);

  function* workAndTell() {
    // What fails meanwhile, such as another upload, is not made up for by this one.
    const outdated = told.get(action.type) ?? [];
    try {
      yield* status ? call(withStatus, (now: ERequestStatus) => status(now, action), work) : call(work);
      const standing = told.get(action.type) ?? [];
      told.set(
        action.type,
        standing.filter((notice) => !outdated.includes(notice)),
      );
      for (const notice of standing) if (outdated.includes(notice)) yield* put(failureIsOver(notice));
    } catch (error) {
      yield* put(workFailed(action));
      const { onEnd, isRepeated } = action as Followed;
      const explain = tell ?? (onEnd && (yield* context('tellError')));
      if (!explain || isRepeated?.()) throw error;
      const notice = (yield* call(explain, error, action)) as Action | undefined;
      if (!notice) return;
      logFailure(error);
      told.set(action.type, [...(told.get(action.type) ?? []), notice]);
      yield* put(notice);
    }
  }

  yield* race({ emptied: take(typesOf(until)), done: call(workAndTell) });
}
