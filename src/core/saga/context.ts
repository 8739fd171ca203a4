import type { Action } from '@reduxjs/toolkit';
import { getContext } from 'redux-saga/effects';
import type { Api } from '@/core/http/ServerApi';
import type { getSocket } from '@/core/realtime/socket';
import { requestStamper } from '@/core/redux/changeLog';
import type { historyInstance } from '@/core/routing/history';
import type { cookieManager } from '@/core/storage/cookieManager';

/** What every workflow can ask for by name. */
export interface SagaContext {
  API: Api;
  CookieManager: typeof cookieManager;
  history: typeof historyInstance;
  /** The notice of any failure, in the server's words or the usual ones. */
  errorNotice: (error: unknown) => Action;
  ws: typeof getSocket;
}

/** `const { PromoShop } = yield* context('API');` */
export function* context<Name extends keyof SagaContext>(name: Name) {
  const part = (yield getContext(name)) as SagaContext[Name];
  return name === 'API' ? (datingQuestions(part, yield* requestStamper()) as SagaContext[Name]) : part;
}

/** The server's interface, which notes every question as it is sent, however long ago the workflow has taken it. */
const datingQuestions = (api: object, note: () => void) =>
  onRead(api, (area) =>
    onRead(area as object, (operation) => {
      if (typeof operation !== 'function') return operation;
      note();
      return operation.bind(area);
    }),
  );

const onRead = (record: object, give: (part: unknown) => unknown) =>
  new Proxy(record, { get: (_, name) => give(record[name as keyof typeof record]) });
