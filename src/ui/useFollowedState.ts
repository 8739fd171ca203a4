import { useState } from 'react';

/** A state of its own that follows the given value whenever that changes. */
export function useFollowedState<Value>(given: Value) {
  const [followed, setFollowed] = useState(given);
  const [state, setState] = useState(given);
  if (Object.is(given, followed)) return [state, setState] as const;
  setFollowed(given);
  setState(given);
  return [given, setState] as const;
}
