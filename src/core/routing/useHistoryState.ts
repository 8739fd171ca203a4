import { useEffect, useState } from 'react';
import { useLocation } from './Router';

const values = new Map<string, unknown>();

/**
 * Clears all values, or only those of one name. Called after a sign-out, so that the next player doesn't see the values,
 * such as search texts.
 */
export function clearHistoryState(name = '') {
  for (const key of values.keys()) if (key.endsWith(name)) values.delete(key);
}

/** Like `useState`, but the value is restored when the player goes back to this history entry. */
export function useHistoryState<Value>(name: string, initial: Value) {
  const key = `${useLocation().key} ${name}`;
  const [value, setValue] = useState(() => (values.has(key) ? (values.get(key) as Value) : initial));
  useEffect(() => {
    values.set(key, value);
  }, [key, value]);
  return [value, setValue] as const;
}

/** Like `useHistoryState`, but changes don't cause a render, as with a ref. */
export function useHistoryMemory<Value>(name: string) {
  const key = `${useLocation().key} ${name}`;
  return {
    restore: () => values.get(key) as Value | undefined,
    save: (value: Value) => void values.set(key, value),
  };
}
