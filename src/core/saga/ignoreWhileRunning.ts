import { call } from 'typed-redux-saga';

/** Wraps a handler so that it ignores actions with an id that is still being handled, such as a second press. */
export function ignoreWhileRunning<Action>(idOf: (action: Action) => string, handler: (action: Action) => Generator) {
  const running = new Set<string>();
  return function* (action: Action) {
    const id = idOf(action);
    if (running.has(id)) return;
    running.add(id);
    try {
      yield* call(handler, action);
    } finally {
      running.delete(id);
    }
  };
}
