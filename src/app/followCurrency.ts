import type { Middleware } from '@reduxjs/toolkit';
import { getLoggedUserCurrency, getUserGameCurrencySelector } from '@/_services/user/selectors';
import { currencyChanged } from '@/core/session/actions';
import { beginsSession } from '@/core/session/playerSession';
import type { RootState } from './state';

/**
 * Another currency counts like another player: whatever has changed it, in this tab or another, one action follows. It
 * empties the slices (`lasting`), has running loads begin anew (`core/saga/watchers`) and closes windows.
 */
export const followCurrency: Middleware = (store) => (next) => (action) => {
  const before = store.getState();
  const result = next(action);
  if (!beginsSession(action) && isOther(before, store.getState())) store.dispatch(currencyChanged());
  return result;
};

const isOther = (before: RootState, after: RootState) =>
  [getLoggedUserCurrency, getUserGameCurrencySelector].some((get) => get(before) && get(before) !== get(after));
