import { call } from 'typed-redux-saga';
import type { Id } from '@/core/http/readers';

/** Wraps a handler so that it ignores actions with an id that is still being handled, such as a second press. */
export function ignoreWhileRunning<Action>(idOf: (action: Action) => Id, handler: (action: Action) => Generator) {
  const running = new Set<string>();
  return function* (action: Action) {
    const id = String(idOf(action));
    if (running.has(id)) return;
    running.add(id);
    try {
      yield* call(handler, action);
    } finally {
      running.delete(id);
    }
  };
}
