import type { Action, Middleware } from '@reduxjs/toolkit';
import createSagaMiddleware, { type Saga, type SagaMiddlewareOptions, stdChannel } from 'redux-saga';

/** Workflows that start later than the store, and hear all that was said before as if they had been there. */
export function createLateWorkflows(options: SagaMiddlewareOptions) {
  const channel = stdChannel<Action>();
  const workflows = createSagaMiddleware({ ...options, channel });
  let missed: Action[] | undefined = [];

  const middleware: Middleware = (store) => {
    const hear = workflows(store);
    return (next) => {
      const pass = hear(next);
      return (action) => {
        missed?.push(action as Action);
        return pass(action);
      };
    };
  };

  return {
    middleware,
    start(sagas: Saga[]) {
      for (const saga of sagas) workflows.run(saga);
      const actions = missed ?? [];
      missed = undefined;
      // A copy lacks the mark that the library gives to what workflows say: with it some listeners would miss the action.
      for (const action of actions) channel.put({ ...action });
    },
  };
}
