import { type Action, combineReducers, type Middleware, type Store } from '@reduxjs/toolkit';
import { runSaga, type Saga, type SagaMiddlewareOptions, stdChannel } from 'redux-saga';
import { isBackground } from '@/core/queries/backgroundFetch';
import { reapplyPatches } from '@/core/redux/patchLog';
import { resetOnSessionChange } from '@/core/redux/reset';
import { createRootReducer, type FeatureReducers } from './reducers';

interface Features {
  reducers: FeatureReducers;
  sagas: Saga[];
}

/** Adds features to a running store. `middleware` records the earlier actions, and `addTo` replays them. */
export function createLateFeatures(options: SagaMiddlewareOptions) {
  const channel = stdChannel<Action>();
  /** Undefined once the features are added. */
  let recorded: Action[] | undefined = [];

  const middleware: Middleware = () => (next) => (action) => {
    // The features fetch their data when they start, so background fetches needn't be replayed.
    if (!isBackground(action as Action)) recorded?.push(action as Action);
    const result = next(action);
    channel.put(action as Action);
    return result;
  };

  function addTo(store: Store, features: Features) {
    const actions = recorded ?? [];
    recorded = undefined;

    // The same wrappers as in the root reducer (see `store.ts`).
    const featuresReducer = resetOnSessionChange(reapplyPatches(combineReducers(features.reducers)));
    const featuresState = actions.reduce(featuresReducer, undefined);
    // `replaceReducer` runs the new reducer at once, so this call puts the features' state into the store.
    store.replaceReducer((state) => ({ ...state, ...featuresState }));
    store.replaceReducer(createRootReducer(features.reducers));

    const { dispatch, getState } = store;
    for (const saga of features.sagas) runSaga({ ...options, channel, dispatch, getState }, saga);
    // Copies, because redux-saga marks actions that were already dispatched, and some watchers ignore marked ones.
    for (const action of actions) channel.put({ ...action });
  }

  return { middleware, addTo };
}
