import { useEffect, useState } from 'react';
import { useLocation } from './Router';

const kept = new Map<string, unknown>();

/** The next player who goes back finds no word that the one before has searched for. */
export const forgetPlaces = () => kept.clear();

/** A state that is there again when the player comes back to this place of the history. */
export function usePlaceState<Value>(name: string, initial: Value) {
  const place = `${useLocation().key} ${name}`;
  const [value, setValue] = useState(() => (kept.has(place) ? (kept.get(place) as Value) : initial));
  useEffect(() => {
    kept.set(place, value);
  }, [place, value]);
  return [value, setValue] as const;
}

/** As `usePlaceState`, for what only the next visit reads: nothing is drawn anew for it. */
export function usePlaceMemory<Value>(name: string) {
  const place = `${useLocation().key} ${name}`;
  return {
    recall: () => kept.get(place) as Value | undefined,
    keep: (value: Value) => void kept.set(place, value),
  };
}
