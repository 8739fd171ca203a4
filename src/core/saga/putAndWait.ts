import type { Action } from '@reduxjs/toolkit';
import { actionChannel, call, put, race, take } from 'typed-redux-saga';
import type { ActionCreator } from '@/core/redux/defineAction';
import { sleep } from './sleep';

/** Puts an action and returns the next action of type `reply`, or undefined after `timeout` ms. */
export function* putAndWait<C extends ActionCreator<string, never[], object>>(
  action: Action,
  reply: C,
  timeout = Number.POSITIVE_INFINITY,
) {
  // Opened first: the reply may be dispatched synchronously by the put.
  const replies = yield* actionChannel(reply.type);
  try {
    yield* put(action);
    const { received } = yield* race({ received: take(replies), timedOut: call(sleep, timeout) });
    return received as ReturnType<C> | undefined;
  } finally {
    replies.close();
  }
}
