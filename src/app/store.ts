import { configureStore, Tuple } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import { G } from '@/core/global/G';
import { logFailure } from '@/core/log';
import { hideBackgroundFetches } from '@/core/queries/backgroundFetch';
import { getSocket } from '@/core/realtime/socket';
import { logPatches, stampResponses } from '@/core/redux/patchLog';
import { historyInstance } from '@/core/routing/history';
import type { SagaContext } from '@/core/saga/context';
import { countSessions } from '@/core/session/playerSession';
import { cookieManager } from '@/core/storage/cookieManager';
import { errorNotice } from '@/system/notifications/system';
import { API } from './api';
import { detectCurrencyChange } from './detectCurrencyChange';
import { firstBundleSagas } from './firstBundle/sagas';
import { createLateFeatures } from './lateFeatures';
import { whenFeaturesLoad } from './later';
import rootReducer from './reducers';
import { sagaWithMiddlewareContext } from './sagaContext';

/**
 * Creates the store and starts the sagas of the first page. The other features are added when they have loaded.
 */
export function configureAppStore() {
  const context: SagaContext = {
    API,
    CookieManager: cookieManager,
    history: historyInstance,
    errorNotice,
    ws: getSocket,
  };
  const sagaOptions = { context, onError: logFailure, effectMiddlewares: [stampResponses] };
  const sagaMiddleware = createSagaMiddleware(sagaOptions);
  const lateFeatures = createLateFeatures(sagaOptions);
  const store = configureStore({
    reducer: rootReducer,
    // Each action passes through these in order, and then reaches the reducers.
    middleware: () =>
      new Tuple(
        // Numbers the sessions, so that sagas and requests notice a change of player.
        countSessions,
        // Records actions until the features have loaded. From then on it runs their sagas.
        lateFeatures.middleware,
        sagaMiddleware,
        // Dispatches `currencyChanged`.
        detectCurrencyChange,
        // Together with `stampResponses`, keeps late responses from undoing newer changes.
        logPatches,
        // Keeps background fetches from the reducers, which would show a loading state for them.
        hideBackgroundFetches,
      ),
    devTools: __DEV__,
  });

  // Lets actions replace values of `context`.
  sagaMiddleware.run(sagaWithMiddlewareContext, context);
  for (const saga of firstBundleSagas) sagaMiddleware.run(saga);
  whenFeaturesLoad.then((features) => {
    Object.assign(API, features.api);
    G.COUNTRIES_DATA = features.countries;
    lateFeatures.addTo(store, features);
  });
  return store;
}

export default configureAppStore();
