import { type Action, combineReducers, type Middleware, type Store } from '@reduxjs/toolkit';
import createSagaMiddleware, { type Saga, type SagaMiddlewareOptions, stdChannel } from 'redux-saga';
import { isBackground } from '@/core/queries/backgroundFetch';
import { reapplyChanges } from '@/core/redux/changeLog';
import { forOnePlayer } from '@/core/redux/preserve';
import { createRootReducer, type FeatureReducers } from './reducers';

interface Features {
  reducers: FeatureReducers;
  workflows: Saga[];
}

/** Lets features join the store later, and hear all that was said before as if they had been there from the start. */
export function createLateFeatures(options: SagaMiddlewareOptions) {
  const channel = stdChannel<Action>();
  const workflows = createSagaMiddleware({ ...options, channel });
  let missed: Action[] | undefined = [];

  const middleware: Middleware = (store) => {
    const hear = workflows(store);
    return (next) => {
      const pass = hear(next);
      return (action) => {
        // What they ask for once they are there needs no repeating.
        if (!isBackground(action as Action)) missed?.push(action as Action);
        return pass(action);
      };
    };
  };

  function join(store: Store, features: Features) {
    const actions = missed ?? [];
    missed = undefined;

    const slices = actions.reduce(forOnePlayer(reapplyChanges(combineReducers(features.reducers))), undefined);
    store.replaceReducer((state) => ({ ...state, ...slices }));
    store.replaceReducer(createRootReducer(features.reducers));

    for (const workflow of features.workflows) workflows.run(workflow);
    // A copy lacks the mark that the library gives to what workflows say: with it some listeners would miss the action.
    for (const action of actions) channel.put({ ...action });
  }

  return { middleware, join };
}
