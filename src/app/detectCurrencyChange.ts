/*
 * Compares the state before and after an action, so a currency change is noticed whichever reducer
 * made it.
 */
import type { Middleware } from '@reduxjs/toolkit';
import { getLoggedUserCurrency, getUserGameCurrencySelector } from '@/_services/user/selectors';
import { currencyChanged } from '@/core/session/actions';
import { beginsSession } from '@/core/session/playerSession';
import type { RootState } from './state';

/** Dispatches `currencyChanged` whenever an action has changed the player's currency. */
export const detectCurrencyChange: Middleware = (store) => (next) => (action) => {
  const previousState = store.getState();
  const result = next(action);
  if (!beginsSession(action) && hasChanged(previousState, store.getState())) store.dispatch(currencyChanged());
  return result;
};

/**
 * A currency that was empty before doesn't count: from none to EUR is no change, but from EUR to
 * USD or to none is.
 */
const hasChanged = (before: RootState, after: RootState) =>
  [getLoggedUserCurrency, getUserGameCurrencySelector].some((get) => get(before) && get(before) !== get(after));
