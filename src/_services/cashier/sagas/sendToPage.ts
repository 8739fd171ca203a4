import { call, race } from 'typed-redux-saga';
import { logError } from '@/core/log';
import { sleep } from '@/core/saga/sleep';
import type { cashierPostMessageAction } from '../actions';

/** In ms. */
const POLL_INTERVAL = 100;

/** A cashier that runs in the app's own browser window sets the global `Cashier`. */
const ownWindow = globalThis as typeof globalThis & { Cashier?: { inited?: boolean } };

/** Posts a message to a cashier in the app's own window. There is none yet, so this always times out. */
export function* cashierPostMessageSender({ message, waitTimeout }: ReturnType<typeof cashierPostMessageAction>) {
  const { isLoaded } = yield* race({ isLoaded: call(waitForCashier), timeout: call(sleep, waitTimeout) });
  if (isLoaded) ownWindow.postMessage(message);
  else logError(`CUSTOM_ERROR: there is no iframe for ${waitTimeout} ms.`);
}

function* waitForCashier() {
  while (!ownWindow.Cashier?.inited) yield* sleep(POLL_INTERVAL);
  return true;
}
