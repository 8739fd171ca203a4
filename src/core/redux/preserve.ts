import type { Action, Reducer } from '@reduxjs/toolkit';
import type { RootState } from '@/app/state';
import { languageChanged } from '@/core/language/actions';
import { currencyChanged, userLoginSuccess } from '@/core/session/actions';
import { beginsSession } from '@/core/session/playerSession';

/** The fields of a slice that survive each event, or `true` for the whole slice. */
interface Preserved<Field = PropertyKey> {
  onSignIn?: true | Field[];
  onSignOut?: true | Field[];
  /** For data without amounts, or whose amounts state their currency. Also applies to a change of language. */
  onCurrencyChange?: true | Field[];
}

export const preserved = new Map<string, Preserved>();

const onAnySessionChange = { onSignIn: true, onSignOut: true, onCurrencyChange: true } as const;

/**
 * Declares, beside a slice's reducer, which of its fields survive a sign-in, a sign-out or a change of currency. Slices
 * without a declaration are reset by each of these events.
 */
export function preserve<Name extends keyof RootState>(
  name: Name,
  fields: 'onAnySessionChange' | Preserved<keyof RootState[Name]>,
) {
  preserved.set(name, fields === 'onAnySessionChange' ? onAnySessionChange : fields);
}

/**
 * Resets all slices at a sign-in, a sign-out and a change of currency or language, except for what `preserve` declares.
 * So no player sees another's data, and no amount is shown in the wrong currency.
 */
export const resetOnSessionChange =
  <State extends object>(reducer: Reducer<State>): Reducer<State> =>
  (state, action) => {
    const event = findEvent(action);
    if (!state || !event) return reducer(state, action);
    // No reducer handles this action, so all slices get their initial state.
    const initial = reducer(undefined, { type: '@@INIT' });
    const names = Object.keys(initial) as (keyof State & string)[];
    const slices = names.map((name) => [name, pick(initial[name], state[name], preserved.get(name)?.[event])]);
    return reducer(Object.fromEntries(slices), action);
  };

function findEvent(action: Action): keyof Preserved | undefined {
  if (currencyChanged.match(action) || languageChanged.match(action)) return 'onCurrencyChange';
  if (beginsSession(action)) return userLoginSuccess.match(action) ? 'onSignIn' : 'onSignOut';
  return undefined;
}

function pick<Slice>(initial: Slice, current: Slice | undefined, fields?: true | PropertyKey[]) {
  if (!current || !fields) return initial;
  if (fields === true) return current;
  return { ...initial, ...Object.fromEntries(fields.map((field) => [field, current[field as keyof Slice]])) };
}
