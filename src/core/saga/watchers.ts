import type { Action } from '@reduxjs/toolkit';
import type { Task } from 'redux-saga';
import type { ActionPattern } from 'redux-saga/effects';
import { call, cancel, fork, take } from 'typed-redux-saga';
import { authLoginSuccessAction } from '@/_services/auth/authentication/actions';
import { setUserLogout } from '@/_services/user/actions';
import { logFailure } from '@/core/log';

type Handler<A extends Action> = (action: A) => Generator | void;

interface NewestOptions<A extends Action> {
  /** Loads of different keys run side by side; without it there is one load at a time. */
  key?: (action: A) => unknown;
  /** The answer belongs to the player who asked: a sign-in or sign-out drops it. */
  personal?: boolean;
}

/** Runs the handler for every action, each on its own: a handler that throws is logged and stops nothing else. */
export function* takeEach<A extends Action>(pattern: ActionPattern<A>, handler: Handler<A>) {
  yield* fork(function* () {
    while (true) {
      const action = yield* take(pattern);
      yield* fork(isolated, handler, action);
    }
  });
}

/** As `takeEach`, but a new action drops what an older one of the same key is still waiting for. */
export function* takeNewest<A extends Action>(
  pattern: ActionPattern<A>,
  handler: Handler<A>,
  { key = () => undefined, personal = false }: NewestOptions<A> = {},
) {
  const running = new Map<unknown, Task>();

  yield* fork(function* () {
    while (true) {
      const action = yield* take(pattern);
      const previous = running.get(key(action));
      if (previous) yield* cancel(previous);
      running.set(key(action), yield* fork(isolated, handler, action));
    }
  });

  if (personal) {
    yield* takeEach([authLoginSuccessAction, setUserLogout], function* () {
      for (const task of running.values()) yield* cancel(task);
      running.clear();
    });
  }
}

function* isolated<A extends Action>(handler: Handler<A>, action: A) {
  try {
    yield* call(handler as (action: A) => Generator, action);
  } catch (error) {
    logFailure(error);
  }
}
