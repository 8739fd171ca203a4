import { call } from 'typed-redux-saga';

/** A handler that passes over an action while it is busy with another about the same thing, such as a second press. */
export function once<Action>(idOf: (action: Action) => string, handler: (action: Action) => Generator) {
  const underWay = new Set<string>();
  return function* (action: Action) {
    const id = idOf(action);
    if (underWay.has(id)) return;
    underWay.add(id);
    try {
      yield* call(handler, action);
    } finally {
      underWay.delete(id);
    }
  };
}
