import type { Action, Reducer } from '@reduxjs/toolkit';
import type { RootState } from '@/app/state';
import { languageChanged } from '@/core/language/actions';
import { currencyChanged, setUserLogout } from '@/core/session/actions';
import { isNewSignIn } from '@/core/session/playerSession';

/** For each event, the fields of a slice that keep their value, or `true` for the whole slice. */
interface KeptFields<Field = PropertyKey> {
  onSignIn?: true | Field[];
  onSignOut?: true | Field[];
  /** Only for data without amounts, or whose amounts state their currency. */
  onCurrencyOrLanguageChange?: true | Field[];
}

export const keptFields = new Map<string, KeptFields>();

const onAnySessionChange = { onSignIn: true, onSignOut: true, onCurrencyOrLanguageChange: true } as const;

/** Keeps fields of a slice that `resetOnSessionChange` would reset. */
export function keepState<Name extends keyof RootState>(
  name: Name,
  fields: 'onAnySessionChange' | KeptFields<keyof RootState[Name]>,
) {
  keptFields.set(name, fields === 'onAnySessionChange' ? onAnySessionChange : fields);
}

/**
 * Resets the store at a sign-in, a sign-out and a change of currency or language, so that no player sees another's data
 * and no amount stays in the wrong currency.
 */
export const resetOnSessionChange =
  <State extends object>(reducer: Reducer<State>): Reducer<State> =>
  (state, action) => {
    const event = findEvent(action);
    if (!state || !event) return reducer(state, action);
    const initial = reducer(undefined, { type: '@@INIT' });
    const names = Object.keys(initial) as (keyof State & string)[];
    const slices = names.map((name) => [name, pick(initial[name], state[name], keptFields.get(name)?.[event])]);
    return reducer(Object.fromEntries(slices), action);
  };

function findEvent(action: Action): keyof KeptFields | undefined {
  if (currencyChanged.match(action) || languageChanged.match(action)) return 'onCurrencyOrLanguageChange';
  if (isNewSignIn(action)) return 'onSignIn';
  if (setUserLogout.match(action)) return 'onSignOut';
  return undefined;
}

function pick<Slice>(initial: Slice, current: Slice | undefined, fields?: true | PropertyKey[]) {
  if (!current || !fields) return initial;
  if (fields === true) return current;
  return { ...initial, ...Object.fromEntries(fields.map((field) => [field, current[field as keyof Slice]])) };
}
