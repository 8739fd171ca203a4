import type { Action } from '@reduxjs/toolkit';
import { buffers, type Task } from 'redux-saga';
import { actionChannel, call, cancel, flush, fork, put, race, select, take } from 'typed-redux-saga';
import type { RootState } from '@/app/state';
import { NoResponseException } from '@/core/http/exceptions';
import { languageChanged } from '@/core/language/actions';
import { logFailure } from '@/core/log';
import { isQueryActive, trackRequest } from '@/core/queries/activeQueries';
import { isBackground } from '@/core/queries/backgroundFetch';
import { eventsMissed } from '@/core/realtime/actions';
import type { ActionCreator } from '@/core/redux/defineAction';
import { stampRequests } from '@/core/redux/patchLog';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { currencyChanged } from '@/core/session/actions';
import { joinSession, untilSessionEnds } from '@/core/session/playerSession';
import { context } from './context';
import { actionFailed, closeErrorNotice } from './failures';
import type { TrackedAction } from './useDispatchAndWait';
import { withStatus } from './withStatus';

type Creator = ActionCreator<string, never[], object>;
type Handler<C extends Creator> = (action: ReturnType<C>) => unknown;

interface Options<C extends Creator> {
  /** Creates the action that stores the request's status. */
  status?: (status: ERequestStatus, action: ReturnType<C>) => Action | false;
  /**
   * Returns the notice that is dispatched for an error, or handles the error itself. Without it, errors of actions that
   * `useDispatchAndWait` has sent get the general notice, and all others are only logged.
   */
  onError?: (error: unknown, action: ReturnType<C>) => Action | Generator | undefined;
  /** Actions that cancel the workflow, such as the one that clears its slice. */
  until?: Creator[];
  /** By default a sign-in or sign-out cancels the workflow, so that no data of one player reaches the next. */
  survivesPlayerChange?: boolean;
}

interface LoadOptions<C extends Creator> extends Options<C> {
  /** By default a load restarts when the currency or language changes. */
  survivesCurrencyChange?: boolean;
}

interface NewestOptions<C extends Creator> extends LoadOptions<C> {
  /** Loads with different keys run in parallel. By default all share one key. */
  key?: (action: ReturnType<C>) => unknown;
}

/**
 * Runs the handler for every action, in parallel. An error in one is logged and doesn't affect the others. For things
 * that the player does, such as purchases; `takeNewest` and `takeInTurn` are for loading data.
 */
export function* takeEach<C extends Creator>(creators: C | C[], handler: Handler<C>, options: Options<C> = {}) {
  yield* fork(function* () {
    while (true) {
      const action = (yield* take(typesOf(creators))) as ReturnType<C>;
      yield* fork(run, refetchIfUnsure(handler), action, options);
    }
  });
}

const MAY_BE_DONE =
  'The server has not answered. This may have worked all the same: please check before you try again.';

const isSignedIn = (state: Partial<RootState>) => Boolean(state.user?.user);

/** After a lost response the server may have made the change: refetches the screen's data and says so in the notice. */
const refetchIfUnsure = <C extends Creator>(handler: Handler<C>) =>
  function* (action: ReturnType<C>) {
    try {
      yield* call(handler, action);
    } catch (error) {
      // An exception with a text already says what happened.
      const isUnsure = error instanceof NoResponseException && !error.isReadOnly && !error.text;
      if (!isUnsure || !(yield* select(isSignedIn))) throw error;
      yield* put(eventsMissed());
      throw new NoResponseException(error.message, MAY_BE_DONE);
    }
  };

/** Like `takeEach`, but a new action cancels the running load of the same key. */
export function* takeNewest<C extends Creator>(
  creators: C | C[],
  handler: Handler<C>,
  { key = () => undefined, ...options }: NewestOptions<C> = {},
) {
  const running = new Map<unknown, Task[]>();

  yield* fork(function* () {
    while (true) {
      const action = (yield* take(typesOf(creators))) as ReturnType<C>;
      const ownKey = key(action);
      const older = running.get(ownKey) ?? [];
      if (!isBackground(action)) yield* cancel(older);
      running.set(ownKey, yield* loadBeside(older, handler, action, options));
    }
  });
}

/** For loads triggered by events: the running load finishes, then one more covers all actions that came meanwhile. */
export function* takeInTurn<C extends Creator>(creators: C | C[], handler: Handler<C>, options: LoadOptions<C> = {}) {
  const types = typesOf(creators);
  const waiting = yield* actionChannel(types, buffers.expanding<Action>());
  let running: Task[] = [];

  yield* fork(function* () {
    while (true) {
      const first = yield* take(waiting);
      const all = [first, ...([yield* flush(waiting)].flat() as Action[])];
      // Prefers an action whose loading state and errors are shown.
      const action = (all.findLast((one) => !isBackground(one)) ?? first) as ReturnType<C>;
      running = yield* loadBeside(running, handler, action, options);
      const newest = running.at(-1);
      yield* race({
        // A promise, since joining a task that cancels itself would cancel this loop, too.
        done: call(async () => void (await newest?.toPromise())),
        // A background fetch follows a lost connection, in which the running request may hang.
        missed: take((next: Action) => types.includes(next.type) && isBackground(next)),
      });
    }
  });
}

/**
 * Starts a load without cancelling the older ones until it succeeds. For background fetches: after a lost connection,
 * older requests may still be answered.
 */
function* loadBeside<C extends Creator>(
  tasks: Task[],
  handler: Handler<C>,
  action: ReturnType<C>,
  options: LoadOptions<C>,
) {
  const older = tasks.filter((task) => task.isRunning());
  function* loadThenCancelOlder() {
    yield* call(handler, action);
    yield* cancel(older);
  }
  const ownOptions = isBackground(action) ? withoutLoadingState(options) : options;
  return [...older, yield* fork(load, loadThenCancelOlder, action, ownOptions)];
}

const typesOf = (creators: Creator | Creator[]) => [creators].flat().map(({ type }) => type);

/** Reports only success, which also replaces an earlier error state. */
const withoutLoadingState = <C extends Creator>({ status, onError, ...options }: LoadOptions<C>): LoadOptions<C> => ({
  ...options,
  status: status && ((now, action) => now === ERequestStatus.FULFILLED && status(now, action)),
});

/** Restarts the load when the currency or language changes. */
function* load<C extends Creator>(
  handler: Handler<C>,
  action: ReturnType<C>,
  { survivesCurrencyChange, ...options }: LoadOptions<C>,
) {
  const restarts = survivesCurrencyChange ? [] : [currencyChanged, languageChanged];
  let end: { outdated?: Action };
  do {
    end = yield* race({
      outdated: take(typesOf(restarts)),
      done: call(run<C>, handler, action, options, true),
    });
    // Active queries are refetched anyway.
  } while (end.outdated && !isQueryActive(action));
}

function* run<C extends Creator>(handler: Handler<C>, action: ReturnType<C>, options: Options<C>, isLoad = false) {
  const membership = yield* joinSession();
  yield* stampRequests(isLoad);
  const endRequest = trackRequest(action);
  try {
    yield* race({
      ...(!options.survivesPlayerChange && { sessionEnded: call(untilSessionEnds, membership) }),
      done: call(attempt, handler, action, options),
    });
  } catch (error) {
    logFailure(error);
  } finally {
    endRequest();
    (action as TrackedAction).meta?.onEnd?.();
  }
}

/** Error notices that are shown, by action type. */
const shownNotices = new Map<string, Action[]>();

/** Runs the handler. Success closes the notices of earlier failures, an error shows its own. */
function* attempt<C extends Creator>(
  handler: Handler<C>,
  action: ReturnType<C>,
  { status, onError, until = [] }: Options<C>,
) {
  const { type } = action;
  const work = () => handler(action);

  function* handle() {
    // Notices of attempts that fail during this one stay.
    const earlier = shownNotices.get(type) ?? [];
    try {
      yield* status ? call(withStatus, (now: ERequestStatus) => status(now, action), work) : call(work);
      const shown = shownNotices.get(type) ?? [];
      shownNotices.set(
        type,
        shown.filter((notice) => !earlier.includes(notice)),
      );
      for (const notice of shown) if (earlier.includes(notice)) yield* put(closeErrorNotice(notice));
    } catch (error) {
      yield* put(actionFailed(action));
      const { meta } = action as TrackedAction;
      const createNotice = onError ?? (meta?.onEnd && (yield* context('errorNotice')));
      if (!createNotice || meta?.isRetry) throw error;
      const notice = (yield* call(createNotice, error, action)) as Action | undefined;
      if (!notice) return;
      logFailure(error);
      shownNotices.set(type, [...(shownNotices.get(type) ?? []), notice]);
      yield* put(notice);
    }
  }

  yield* race({ cancelled: take(typesOf(until)), done: call(handle) });
}
