import { configureStore, Tuple } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import { getUserIsLogged } from '@/_services/user/selectors';
import { G } from '@/core/global/G';
import { APIService } from '@/core/http/ServiceNative';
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
import { whenFeaturesLoad } from './loadAfterStart';
import rootReducer from './reducers';
import { sagaWithMiddlewareContext } from './sagaContext';

/**
 * The way of an action, from `dispatch` to the reducers:
 *
 *     countSessions           counts a new session if the player signs in or out
 *     lateFeatures            records the action for the features that have yet to load
 *     hideBackgroundFetches   keeps background fetches from the reducers, which would show a loading state
 *     resetOnSessionChange    in `rootReducer`: empties the slices if the player, currency or language changes
 *     reapplyPatches          in `rootReducer`: applies newer changes again after a late response
 *
 * And back, with the new state:
 *
 *     logPatches              logs the action if `reapplyPatches` may have to apply it again
 *     detectCurrencyChange    dispatches `currencyChanged` if the player's currency is another one now
 *     sagaMiddleware          passes the action to the sagas of the first page
 *     lateFeatures            passes it to the features' sagas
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
    middleware: () =>
      new Tuple(
        countSessions,
        lateFeatures.middleware,
        sagaMiddleware,
        detectCurrencyChange,
        logPatches,
        hideBackgroundFetches,
      ),
    devTools: __DEV__,
  });

  APIService.isVisitor = () => !getUserIsLogged(store.getState());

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
