import { call, delay, race } from 'typed-redux-saga';
import { logError } from '@/core/log';
import { sleep } from '@/core/saga/sleep';
import type { cashierPostMessageAction } from '../actions';

/** In ms. */
const POLL_INTERVAL = 100;

/** A cashier that runs in the app's own browser window sets this global. */
const page = globalThis as typeof globalThis & { Cashier?: { inited?: boolean } };

/**
 * Posts a message to a cashier in the app's own window. The app now shows the cashier in a web view, which
 * `useLoadCashierWebView` posts to, so this always times out.
 */
export function* cashierPostMessageSender({ message, waitTimeout }: ReturnType<typeof cashierPostMessageAction>) {
  const { isLoaded } = yield* race({ isLoaded: call(waitForCashier), timeout: call(sleep, waitTimeout) });
  if (isLoaded) page.postMessage(message);
  else logError(`CUSTOM_ERROR: there is no iframe for ${waitTimeout} ms.`);
}

function* waitForCashier() {
  while (!page.Cashier?.inited) yield* delay(POLL_INTERVAL);
  return true;
}
