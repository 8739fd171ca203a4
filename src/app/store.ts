import { configureStore, Tuple } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import { API } from '@/core/api/API';
import { logFailure } from '@/core/log';
import { getSocket } from '@/core/realtime/socket';
import { historyInstance } from '@/core/routing/history';
import type { SagaContext } from '@/core/saga/context';
import { countSessions } from '@/core/saga/playerSession';
import { cookieManager } from '@/core/storage/cookieManager';
import rootReducer from './reducers';
import { runSagas } from './runSagas';

export function configureAppStore() {
  const context: SagaContext = { API, CookieManager: cookieManager, history: historyInstance, ws: getSocket };
  const workflows = createSagaMiddleware({ context, onError: logFailure });
  const store = configureStore({
    reducer: rootReducer,
    middleware: () => new Tuple(countSessions, workflows),
    devTools: __DEV__,
  });
  runSagas(workflows);
  return store;
}

export default configureAppStore();
