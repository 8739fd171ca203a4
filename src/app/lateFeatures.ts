import { type Action, combineReducers, type Middleware, type Store } from '@reduxjs/toolkit';
import createSagaMiddleware, { type Saga, type SagaMiddlewareOptions, stdChannel } from 'redux-saga';
import { isBackground } from '@/core/queries/backgroundFetch';
import { reapplyPatches } from '@/core/redux/patchLog';
import { resetOnSessionChange } from '@/core/redux/preserve';
import { createRootReducer, type FeatureReducers } from './reducers';

interface Features {
  reducers: FeatureReducers;
  sagas: Saga[];
}

/** Adds features to a running store. All earlier actions are replayed for their reducers and workflows. */
export function createLateFeatures(options: SagaMiddlewareOptions) {
  const channel = stdChannel<Action>();
  const workflows = createSagaMiddleware({ ...options, channel });
  let missed: Action[] | undefined = [];

  const middleware: Middleware = (store) => {
    const runWorkflows = workflows(store);
    return (next) => {
      const pass = runWorkflows(next);
      return (action) => {
        // The features fetch their data when they start, so background fetches needn't be replayed.
        if (!isBackground(action as Action)) missed?.push(action as Action);
        return pass(action);
      };
    };
  };

  function join(store: Store, features: Features) {
    const actions = missed ?? [];
    missed = undefined;

    const slices = actions.reduce(resetOnSessionChange(reapplyPatches(combineReducers(features.reducers))), undefined);
    store.replaceReducer((state) => ({ ...state, ...slices }));
    store.replaceReducer(createRootReducer(features.reducers));

    for (const saga of features.sagas) workflows.run(saga);
    // Copies, because redux-saga marks actions that were already dispatched, and some watchers ignore marked ones.
    for (const action of actions) channel.put({ ...action });
  }

  return { middleware, join };
}
