import { useEffect, useState } from 'react';
import { useLocation } from './Router';

const kept = new Map<string, unknown>();

/** Called when the player changes, so that the next one doesn't see search texts and the like. */
export const forgetPlaces = () => kept.clear();

/** Like `useState`, but the value is restored when the player goes back to this history entry. */
export function usePlaceState<Value>(name: string, initial: Value) {
  const place = `${useLocation().key} ${name}`;
  const [value, setValue] = useState(() => (kept.has(place) ? (kept.get(place) as Value) : initial));
  useEffect(() => {
    kept.set(place, value);
  }, [place, value]);
  return [value, setValue] as const;
}

/** Like `usePlaceState`, but changes don't cause a render, as with a ref. */
export function usePlaceMemory<Value>(name: string) {
  const place = `${useLocation().key} ${name}`;
  return {
    recall: () => kept.get(place) as Value | undefined,
    keep: (value: Value) => void kept.set(place, value),
  };
}
