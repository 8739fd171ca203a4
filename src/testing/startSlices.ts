import {
  combineReducers,
  configureStore,
  type Middleware,
  type Reducer,
  Tuple,
  type UnknownAction,
} from '@reduxjs/toolkit';
import createSagaMiddleware, { type Saga } from 'redux-saga';
import { detectCurrencyChange } from '@/app/detectCurrencyChange';
import type { RootState } from '@/app/state';
import { logPatches, reapplyPatches, stampResponses } from '@/core/redux/patchLog';
import { resetOnSessionChange } from '@/core/redux/reset';
import { historyInstance } from '@/core/routing/history';
import { countSessions } from '@/core/session/playerSession';

interface PendingCall {
  /** The name of the API method, such as "getJackpots". */
  operation: string;
  // biome-ignore lint/suspicious/noExplicitAny: each test knows the type of its requests
  request: any;
  answer: (data: unknown) => Promise<void>;
  fail: (error?: Error) => Promise<void>;
}

type Slices = {
  [Name in keyof RootState]?: (state: RootState[Name] | undefined, action: UnknownAction) => RootState[Name];
};

/**
 * Creates a store with some slices and sagas, and an API whose responses the test controls. For tests with
 * overlapping responses; otherwise use the local server (`startApp`).
 */
export function startSlices(slices: Slices, sagas: Saga[]) {
  const calls: PendingCall[] = [];
  const area = new Proxy(
    {},
    {
      get: (_, operation: string) => (request: unknown) =>
        new Promise((resolve, reject) => {
          calls.push({
            operation,
            request,
            answer: (data) => {
              resolve(data);
              return runSagas();
            },
            fail: (error = new Error('no network')) => {
              reject(error);
              return runSagas();
            },
          });
        }),
    },
  );
  const saga = createSagaMiddleware({
    context: { API: new Proxy({}, { get: () => area }), history: historyInstance },
    effectMiddlewares: [stampResponses],
  });

  const notices: string[] = [];
  const listen: Middleware = () => (next) => (action) => {
    const { notification } = action as { notification?: { id: string; settings?: { message?: string } } };
    if (notification) notices.push(notification.settings?.message ?? notification.id);
    return next(action);
  };

  const store = configureStore({
    reducer: resetOnSessionChange(
      reapplyPatches(
        combineReducers({
          initData: () => ({ _jsapi: {}, currency: 'EUR' }),
          systemLayout: () => ({}),
          user: () => ({ user: false }),
          ...slices,
        }) as Reducer<object>,
      ),
    ),
    middleware: () => new Tuple(countSessions, saga, listen, detectCurrencyChange, logPatches),
  });
  for (const watcher of sagas) saga.run(watcher);

  return {
    store,
    dispatch: store.dispatch,
    state: () => store.getState() as unknown as RootState,
    /** Returns the requests since the last call. */
    takeCalls: () => calls.splice(0),
    /** Returns the notices since the last call. */
    takeNotices: () => notices.splice(0),
  };
}

/** Lets the sagas process what has happened. */
const runSagas = () => new Promise<void>((resolve) => setImmediate(resolve));
