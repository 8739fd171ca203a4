import type { Action, Reducer } from '@reduxjs/toolkit';
import type { RootState } from '@/app/state';
import { languageChanged } from '@/core/language/actions';
import { currencyChanged, userLoginSuccess } from '@/core/session/actions';
import { beginsSession } from '@/core/session/playerSession';

/** What stays of a slice: all of it, or some fields. */
interface Lasting<Field = PropertyKey> {
  atSignIn?: true | Field[];
  atSignOut?: true | Field[];
  /**
   * The player's work, and what holds no amounts, or the currency of each. Another language counts like another currency;
   * of what stays here, texts of the server's follow it by themselves.
   */
  atOtherCurrency?: true | Field[];
}

export const lasting = new Map<string, Lasting>();

/** What is everybody's, or the phone's, is never emptied. It may take out by itself what was made for one player. */
const always = { atSignIn: true, atSignOut: true, atOtherCurrency: true } as const;

/** Says, beside a slice's reducer, what of it outlives the player, the currency or the language that it was made for. */
export function keep<Name extends keyof RootState>(name: Name, stays: Lasting<keyof RootState[Name]> = always) {
  lasting.set(name, stays);
}

/**
 * Empties every slice at a sign-in, a sign-out and a change of currency or language, but for what is to stay (`keep`):
 * nobody finds what another has left, and no amount stands under the sign of another currency.
 */
export const forOnePlayer =
  <State extends object>(reducer: Reducer<State>): Reducer<State> =>
  (state, action) => {
    const change = findChange(action);
    if (!state || !change) return reducer(state, action);
    const start = reducer(undefined, { type: 'start' });
    const names = Object.keys(start) as (keyof State & string)[];
    const kept = names.map((name) => [name, pick(start[name], state[name], lasting.get(name)?.[change])]);
    return reducer(Object.fromEntries(kept), action);
  };

function findChange(action: Action): keyof Lasting | undefined {
  if (currencyChanged.match(action) || languageChanged.match(action)) return 'atOtherCurrency';
  if (beginsSession(action)) return userLoginSuccess.match(action) ? 'atSignIn' : 'atSignOut';
  return undefined;
}

function pick<Slice>(start: Slice, slice: Slice | undefined, stays?: true | PropertyKey[]) {
  if (!slice || !stays) return start;
  if (stays === true) return slice;
  return { ...start, ...Object.fromEntries(stays.map((field) => [field, slice[field as keyof Slice]])) };
}
