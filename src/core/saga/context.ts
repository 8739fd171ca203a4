import { getContext } from 'redux-saga/effects';
import type { Api } from '@/core/http/ServerApi';
import type { getSocket } from '@/core/realtime/socket';
import { noteQuestion } from '@/core/redux/changes';
import type { historyInstance } from '@/core/routing/history';
import type { cookieManager } from '@/core/storage/cookieManager';

/** What every workflow can ask for by name. */
export interface SagaContext {
  API: Api;
  CookieManager: typeof cookieManager;
  history: typeof historyInstance;
  ws: typeof getSocket;
}

/** `const { PromoShop } = yield* context('API');` */
export function* context<Name extends keyof SagaContext>(name: Name) {
  // Who takes the server's interface is about to ask.
  if (name === 'API') yield* noteQuestion();
  return (yield getContext(name)) as SagaContext[Name];
}
