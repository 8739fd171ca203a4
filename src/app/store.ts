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
import { firstPageSagas } from './firstPage/sagas';
import { createLateFeatures } from './lateFeatures';
import { whenFeaturesLoad } from './later';
import rootReducer from './reducers';
import { sagaWithMiddlewareContext } from './sagaContext';

export function configureAppStore() {
  const context: SagaContext = {
    API,
    CookieManager: cookieManager,
    history: historyInstance,
    errorNotice,
    ws: getSocket,
  };
  const options = { context, onError: logFailure, effectMiddlewares: [stampResponses] };
  const workflows = createSagaMiddleware(options);
  const late = createLateFeatures(options);
  const store = configureStore({
    reducer: rootReducer,
    // In the order in which they see an action. `logPatches` and `stampResponses` keep late responses from undoing newer
    // changes.
    middleware: () =>
      new Tuple(countSessions, late.middleware, workflows, detectCurrencyChange, logPatches, hideBackgroundFetches),
    devTools: __DEV__,
  });

  workflows.run(sagaWithMiddlewareContext, context);
  for (const workflow of firstPageSagas) workflows.run(workflow);
  whenFeaturesLoad.then((features) => {
    Object.assign(API, features.api);
    G.COUNTRIES_DATA = features.countries;
    late.join(store, features);
  });
  return store;
}

export default configureAppStore();
