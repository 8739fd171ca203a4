import type { Action } from '@reduxjs/toolkit';
import { getContext } from 'redux-saga/effects';
import type { Api } from '@/core/http/ServerApi';
import type { getSocket } from '@/core/realtime/socket';
import { requestStamper } from '@/core/redux/patchLog';
import type { historyInstance } from '@/core/routing/history';
import type { cookieManager } from '@/core/storage/cookieManager';

/** Values that are available to all workflows. */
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
  const part = (yield getContext(name)) as SagaContext[Name];
  return name === 'API' ? (withRequestStamps(part, yield* requestStamper()) as SagaContext[Name]) : part;
}

/** Wraps the API so that `note` is called for each request at the moment when it is sent. */
const withRequestStamps = (api: object, note: () => void) =>
  onRead(api, (area) =>
    onRead(area as object, (operation) => {
      if (typeof operation !== 'function') return operation;
      note();
      return operation.bind(area);
    }),
  );

const onRead = (record: object, give: (part: unknown) => unknown) =>
  new Proxy(record, { get: (_, name) => give(record[name as keyof typeof record]) });
