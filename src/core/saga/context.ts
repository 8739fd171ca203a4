/*
 * Hands a saga a value from the saga context by its name. `API` comes back behind two layers of
 * proxies, one for its features and one for their methods. Each `context('API')` makes a stamper
 * of its own.
 */
import type { Action } from '@reduxjs/toolkit';
import { getContext } from 'redux-saga/effects';
import type { Api } from '@/core/http/ServerApi';
import type { getSocket } from '@/core/realtime/socket';
import { createRequestStamper } from '@/core/redux/patchLog';
import type { historyInstance } from '@/core/routing/history';
import type { cookieManager } from '@/core/storage/cookieManager';

export interface SagaContext {
  API: Api;
  CookieManager: typeof cookieManager;
  history: typeof historyInstance;
  errorNotice: (error: unknown) => Action;
  ws: typeof getSocket;
}

/** Gets a value from the saga context: `const { PromoShop } = yield* context('API');` */
export function* context<Name extends keyof SagaContext>(name: Name) {
  const value = (yield getContext(name)) as SagaContext[Name];
  return name === 'API' ? (withRequestStamps(value, yield* createRequestStamper()) as SagaContext[Name]) : value;
}

/** Calls `stampRequest` before each request, so that a late response can't undo newer changes (`patchLog.ts`). */
const withRequestStamps = (api: object, stampRequest: () => void) =>
  mapOnRead(api, (feature) =>
    mapOnRead(feature as object, (method) => {
      if (typeof method !== 'function') return method;
      // Runs when the method is read, not when it is called: a method kept in a variable and
      // called twice is stamped once.
      stampRequest();
      // Bound to the real feature, so calls that it makes through `this` bypass the proxy and add
      // no stamps.
      return method.bind(feature);
    }),
  );

const mapOnRead = (object: object, map: (value: unknown) => unknown) =>
  new Proxy(object, { get: (_, name) => map(object[name as keyof typeof object]) });
