import type { Action } from '@reduxjs/toolkit';
import { buffers, type Task } from 'redux-saga';
import { actionChannel, call, cancel, flush, fork, put, race, select, take } from 'typed-redux-saga';
import type { RootState } from '@/app/state';
import { UnusableResponseException } from '@/core/http/exceptions';
import { languageChanged } from '@/core/language/actions';
import { logFailure } from '@/core/log';
import { isQueryActive, trackRequest, waitForTurn } from '@/core/queries/activeQueries';
import { isBackground } from '@/core/queries/backgroundFetch';
import { eventsMissed } from '@/core/realtime/actions';
import type { ActionCreator } from '@/core/redux/defineAction';
import { markRequests } from '@/core/redux/patchLog';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { currencyChanged } from '@/core/session/actions';
import { joinSession, untilSessionEnds } from '@/core/session/playerSession';
import { isOfflineScreenShown } from '@/platform/reachability';
import { context } from './context';
import { actionFailed, closeErrorNotice } from './failures';
import type { TrackedAction } from './useDispatchAndWait';
import { withStatus } from './withStatus';

// All features start their sagas with `takeEach`, `takeNewest` or `takeInTurn`. Each action then runs through:
//
//   load                   only for `takeNewest` and `takeInTurn`: restarts after a change of currency or language
//   runInSession           cancels the saga when the player signs in or out, and catches its errors
//   handleWithStatus       stores the request's status, and shows a notice for errors
//   handler                the feature's own saga

type Creator = ActionCreator<string, never[], object>;
type Handler<C extends Creator> = (action: ReturnType<C>) => unknown;

interface Options<C extends Creator> {
  storeStatus?: (status: ERequestStatus, action: ReturnType<C>) => Action | false;
  /** Returns the notice for an error, or handles the error itself. */
  onError?: (error: unknown, action: ReturnType<C>) => Action | Generator | undefined;
  /** Actions that cancel the saga. */
  until?: Creator[];
  /** By default a sign-in or sign-out cancels the saga, so that no data of one player reaches the next. */
  survivesPlayerChange?: boolean;
}

interface LoadOptions<C extends Creator> extends Options<C> {
  /** By default a load restarts when the currency or language changes. */
  survivesCurrencyChange?: boolean;
}

interface NewestOptions<C extends Creator> extends LoadOptions<C> {
  /** Loads with different keys run in parallel. */
  key?: (action: ReturnType<C>) => unknown;
}

/**
 * Runs the handler for every action, in parallel. For things that the player does, such as purchases: `takeNewest` and
 * `takeInTurn` are for loading data.
 */
export function* takeEach<C extends Creator>(creators: C | C[], handler: Handler<C>, options: Options<C> = {}) {
  yield* fork(function* () {
    while (true) {
      const action = (yield* take(getTypes(creators))) as ReturnType<C>;
      yield* fork(runInSession, refetchAfterLostResponse(handler), action, options);
    }
  });
}

const MAY_BE_DONE =
  'The server has not answered. This may have worked all the same: please check before you try again.';

const isSignedIn = (state: Partial<RootState>) => Boolean(state.user?.user);

/** If the response to a change is lost, the server may have made it: then the data on the screen is refetched. */
const refetchAfterLostResponse = <C extends Creator>(handler: Handler<C>) =>
  function* (action: ReturnType<C>) {
    try {
      yield* call(handler, action);
    } catch (error) {
      // An exception with a text already says what happened.
      const mayBeDone = error instanceof UnusableResponseException && !error.isReadOnly && !error.text;
      if (!mayBeDone || !(yield* select(isSignedIn))) throw error;
      yield* put(eventsMissed());
      throw new UnusableResponseException(error.message, MAY_BE_DONE);
    }
  };

/** Loads data for each action. A new action cancels the running loads with the same `key`. */
export function* takeNewest<C extends Creator>(
  creators: C | C[],
  handler: Handler<C>,
  { key: getKey = () => undefined, ...options }: NewestOptions<C> = {},
) {
  const runningByKey = new Map<unknown, Task[]>();

  yield* fork(function* () {
    while (true) {
      const action = (yield* take(getTypes(creators))) as ReturnType<C>;
      const key = getKey(action);
      const running = runningByKey.get(key) ?? [];
      if (!isBackground(action)) yield* cancel(running);
      runningByKey.set(key, yield* addLoad(running, handler, action, options));
    }
  });
}

/**
 * For loads that events trigger, often many at once: after the running load, a single one follows for all actions that
 * came meanwhile. The first of the `creators` has to be the query, the others are events.
 */
export function* takeInTurn<C extends Creator>(creators: C | C[], handler: Handler<C>, options: LoadOptions<C> = {}) {
  const types = getTypes(creators);
  const [queryType = ''] = types;
  const waiting = yield* actionChannel(types, buffers.expanding<Action>());
  let running: Task[] = [];

  yield* fork(function* () {
    while (true) {
      const first = yield* take(waiting);
      // Events reach all phones at the same moment, so each phone waits for a random time.
      if (first.type !== queryType) {
        yield* race({ isTurn: call(waitForTurn, { type: queryType }), isQueried: take(queryType) });
      }
      const all: TrackedAction[] = [first, ...((yield* flush(waiting)) as Action[])];
      // Prefers an action whose loading state and errors are shown.
      const chosen = all.findLast((one) => !isBackground(one)) ?? first;
      const action = tellAll(chosen, all) as ReturnType<C>;
      running = yield* addLoad(running, handler, action, options);
      const newest = running.at(-1);
      yield* race({
        // A promise, since joining a task that cancels itself would cancel this loop as well.
        isDone: call(async () => void (await newest?.toPromise())),
        // After a lost connection, the running request may hang.
        isRefetchRequested: take((next: Action) => types.includes(next.type) && isBackground(next)),
      });
    }
  });
}

/** Reports the outcome of one action to the senders of all. */
function tellAll(chosen: TrackedAction, all: TrackedAction[]): TrackedAction {
  const callbacks = all.flatMap(({ meta }) => meta?.onEnd ?? []);
  if (!callbacks.length) return chosen;
  const onEnd = (isSuccessful: boolean) => {
    for (const callback of callbacks) callback(isSuccessful);
  };
  return { ...chosen, meta: { ...chosen.meta, onEnd } };
}

/** Starts a load beside the running ones, which are cancelled only when it succeeds. */
function* addLoad<C extends Creator>(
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
  const loadOptions = isBackground(action) ? toBackgroundOptions(options) : options;
  return [...older, yield* fork(load, loadThenCancelOlder, action, loadOptions)];
}

const getTypes = (creators: Creator | Creator[]) => [creators].flat().map(({ type }) => type);

const toBackgroundOptions = <C extends Creator>({
  storeStatus,
  onError,
  ...options
}: LoadOptions<C>): LoadOptions<C> => ({
  ...options,
  // Success is stored, since it replaces an earlier error.
  storeStatus: storeStatus && ((status, action) => status === ERequestStatus.FULFILLED && storeStatus(status, action)),
});

function* load<C extends Creator>(
  handler: Handler<C>,
  action: ReturnType<C>,
  { survivesCurrencyChange, ...options }: LoadOptions<C>,
) {
  const restartActions = survivesCurrencyChange ? [] : [currencyChanged, languageChanged];
  while (true) {
    const { isOutdated } = yield* race({
      isOutdated: take(getTypes(restartActions)),
      isDone: call(runInSession<C>, handler, action, options, { isLoad: true }),
    });
    // The queries of mounted components are refetched by `queriesSaga`.
    if (!isOutdated || isQueryActive(action)) return;
  }
}

function* runInSession<C extends Creator>(
  handler: Handler<C>,
  action: ReturnType<C>,
  options: Options<C>,
  { isLoad = false } = {},
) {
  const membership = yield* joinSession();
  // A late response to a load must not undo a newer change.
  yield* markRequests({ isLoad });
  const endRequest = trackRequest(action);
  let isSuccessful = false;
  try {
    const { isDone } = yield* race({
      ...(!options.survivesPlayerChange && { sessionEnded: call(untilSessionEnds, membership) }),
      isDone: call(handleWithStatus, handler, action, options, isLoad),
    });
    isSuccessful = Boolean(isDone);
  } catch (error) {
    logFailure(error);
  } finally {
    endRequest();
    (action as TrackedAction).meta?.onEnd?.(isSuccessful);
  }
}

/** The error notices on the screen, by the type of the action that has failed. */
const errorNotices = new Map<string, Set<Action>>();

/** An error shows a notice, which closes when a later attempt with the same type of action succeeds. */
function* handleWithStatus<C extends Creator>(
  handler: Handler<C>,
  action: ReturnType<C>,
  { storeStatus, onError, until = [] }: Options<C>,
  isLoad: boolean,
) {
  const notices = errorNotices.get(action.type) ?? new Set();
  errorNotices.set(action.type, notices);
  const callHandler = () => handler(action);

  function* handle() {
    const earlierNotices = [...notices];
    try {
      yield* storeStatus
        ? call(withStatus, (status: ERequestStatus) => storeStatus(status, action), callHandler)
        : call(callHandler);
      // Leaves newer notices open, since a parallel attempt may have failed.
      for (const notice of earlierNotices) if (notices.delete(notice)) yield* put(closeErrorNotice(notice));
      return true;
    } catch (error) {
      yield* put(actionFailed(action));
      const { meta } = action as TrackedAction;
      // `useDispatchAndWait` sets `onEnd`. Its errors show a notice by default.
      const createNotice = onError ?? (meta?.onEnd && (yield* context('errorNotice')));
      if (!createNotice || meta?.isAutomaticRetry) throw error;
      const notice = (yield* call(createNotice, error, action)) as Action | undefined;
      // The error was handled in another way, such as at a field of the form.
      if (!notice) return false;
      // After the offline screen, the data on the screen is refetched.
      if (isLoad && isOfflineScreenShown()) return false;
      logFailure(error);
      // A copy, since `onError` may return the same object for two errors.
      notices.add({ ...notice });
      yield* put(notice);
      return false;
    }
  }

  const { isDone = false } = yield* race({ isCancelled: take(getTypes(until)), isDone: call(handle) });
  return isDone;
}
