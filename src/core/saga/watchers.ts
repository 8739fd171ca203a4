import type { Action } from '@reduxjs/toolkit';
import type { Task } from 'redux-saga';
import { call, cancel, fork, take } from 'typed-redux-saga';
import { userLoginSuccess } from '@/_services/auth/authentication/actions';
import { setUserLogout } from '@/_services/user/actions';
import { logFailure } from '@/core/log';
import type { ActionCreator } from '@/core/redux/defineAction';

type Creator = ActionCreator<string, never[], object>;
type Handler<C extends Creator> = (action: ReturnType<C>) => unknown;

interface NewestOptions<C extends Creator> {
  /** Loads of different keys run side by side; without it there is one load at a time. */
  key?: (action: ReturnType<C>) => unknown;
  /**
   * The answer belongs to the player who asked: a sign-in or sign-out drops it. The slice goes back to its start on
   * the same actions, or its request status would stay "pending".
   */
  personal?: boolean;
  /** What else empties the place of the answer, and so drops it. */
  until?: Creator[];
}

/** Runs the handler for every action, each on its own: a handler that throws is logged and stops nothing else. */
export function* takeEach<C extends Creator>(creators: C | C[], handler: Handler<C>) {
  yield* fork(function* () {
    while (true) {
      const action = yield* takeAny(creators);
      yield* fork(isolated, handler, action);
    }
  });
}

/** As `takeEach`, but a new action drops what an older one of the same key is still waiting for. */
export function* takeNewest<C extends Creator>(
  creators: C | C[],
  handler: Handler<C>,
  { key = () => undefined, personal = false, until = [] }: NewestOptions<C> = {},
) {
  const newest = new Map<unknown, { action: Action; load: Task }>();

  yield* fork(function* () {
    while (true) {
      const action = yield* takeAny(creators);
      const place = key(action);
      const older = newest.get(place);
      if (older) yield* cancel(older.load);
      newest.set(place, { action, load: yield* fork(isolated, handler, action) });
    }
  });

  const ends: Creator[] = personal ? [userLoginSuccess, setUserLogout, ...until] : until;
  if (ends.length > 0) {
    yield* takeEach(ends, function* (end) {
      for (const { action, load } of newest.values()) {
        // A sign-in may itself be what starts a load.
        if (action !== end) yield* cancel(load);
      }
    });
  }
}

function* takeAny<C extends Creator>(creators: C | C[]) {
  const types = [creators].flat().map(({ type }) => type);
  return (yield* take(types)) as ReturnType<C>;
}

function* isolated<C extends Creator>(handler: Handler<C>, action: ReturnType<C>) {
  try {
    yield* call(handler, action);
  } catch (error) {
    logFailure(error);
  }
}
