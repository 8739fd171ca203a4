import { call, delay, race } from 'typed-redux-saga';
import { logError } from '@/core/log';
import { sleep } from '@/core/saga/sleep';
import type { cashierPostMessageAction } from '../actions';

const STEP = 100;

/** What a cashier leaves behind that runs in the app's own page. */
const page = globalThis as typeof globalThis & { Cashier?: { inited?: boolean } };

/** Speaks to such a cashier. Ours has a page to itself, which `useLoadCashierWebView` speaks to, so the wait is vain. */
export function* cashierPostMessageSender({ message, waitTimeout }: ReturnType<typeof cashierPostMessageAction>) {
  const { isThere } = yield* race({ isThere: call(waitForCashier), timeout: call(sleep, waitTimeout) });
  if (isThere) page.postMessage(message);
  else logError(`CUSTOM_ERROR: there is no iframe for ${waitTimeout} ms.`);
}

function* waitForCashier() {
  while (!page.Cashier?.inited) yield* delay(STEP);
  return true;
}
