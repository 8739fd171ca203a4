import { useState } from 'react';

/** Like `useState`, but resets the state whenever the given value changes. */
export function useSyncedState<Value>(value: Value) {
  const [lastValue, setLastValue] = useState(value);
  const [state, setState] = useState(value);
  if (Object.is(value, lastValue)) return [state, setState] as const;
  setLastValue(value);
  setState(value);
  return [value, setState] as const;
}
