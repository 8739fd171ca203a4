import { logError } from '@/core/log';
import { sleep } from '@/core/saga/sleep';
import type { cashierPostMessageAction } from '../actions';

/** A cashier that stands in the app's own page would take the message. Ours has a page to itself, so the wait is vain. */
export function* sendToPage({ waitTimeout }: ReturnType<typeof cashierPostMessageAction>) {
  yield* sleep(waitTimeout);
  logError(`CUSTOM_ERROR: there is no iframe for ${waitTimeout} ms.`);
}
