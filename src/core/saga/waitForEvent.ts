import { eventChannel, type Subscribe } from 'redux-saga';
import { take } from 'typed-redux-saga';
import { onAppState } from '@/platform/appState';

/** Waits for the first event that meets the condition. */
export function* waitForEvent<Event extends object | string>(
  subscribe: Subscribe<Event>,
  isAwaited: (event: Event) => boolean,
) {
  const events = eventChannel(subscribe);
  try {
    while (!isAwaited(yield* take(events)));
  } finally {
    events.close();
  }
}

/** Waits until the player returns to the app. */
export const waitForReturn = () => waitForEvent(onAppState, (state) => state === 'active');
