import { eventChannel, type Subscribe } from 'redux-saga';
import { take } from 'typed-redux-saga';
import { onAppState } from '@/platform/appState';

/** Waits for the first event that meets the condition. Unlike a promise, a cancelled wait leaves no listener behind. */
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

/**
 * Waits until the player returns to the app. This comes before overdue timers: Android pauses all timers in the
 * background, and runs the overdue ones right after the return.
 */
export const waitForReturn = () => waitForEvent(onAppState, (state) => state === 'active');
