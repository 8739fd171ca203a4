import type { Action } from '@reduxjs/toolkit';
import { getContext } from 'redux-saga/effects';
import type { Api } from '@/core/http/ServerApi';
import type { getSocket } from '@/core/realtime/socket';
import { createRequestStamper } from '@/core/redux/patchLog';
import type { historyInstance } from '@/core/routing/history';
import type { cookieManager } from '@/core/storage/cookieManager';

/** Values that are available to all sagas. */
export interface SagaContext {
  API: Api;
  CookieManager: typeof cookieManager;
  history: typeof historyInstance;
  /** Creates the general error notice. */
  errorNotice: (error: unknown) => Action;
  ws: typeof getSocket;
}

/** Gets a value from the saga context: `const { PromoShop } = yield* context('API');` */
export function* context<Name extends keyof SagaContext>(name: Name) {
  const value = (yield getContext(name)) as SagaContext[Name];
  return name === 'API' ? (withRequestStamps(value, yield* createRequestStamper()) as SagaContext[Name]) : value;
}

/**
 * Calls `stampRequest` just before each request, when its method is read: `API.PromoShop.loadProducts()`. The stamp
 * keeps a late response from undoing newer changes (`patchLog.ts`).
 */
const withRequestStamps = (api: object, stampRequest: () => void) =>
  mapOnRead(api, (feature) =>
    mapOnRead(feature as object, (method) => {
      if (typeof method !== 'function') return method;
      stampRequest();
      return method.bind(feature);
    }),
  );

/** Returns a proxy whose properties are those of the object, each passed through `map` when it is read. */
const mapOnRead = (object: object, map: (value: unknown) => unknown) =>
  new Proxy(object, { get: (_, name) => map(object[name as keyof typeof object]) });
