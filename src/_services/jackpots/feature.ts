/*
 * Bundles the API, reducer and saga of the jackpots; `satisfies` checks them without widening
 * their types.
 */
import type { Feature } from '@/core/feature';
import { JackpotAPI } from './api';
import { jackpotsReducer } from './reducer';
import { jackpotsSaga } from './sagas';

export const jackpots = {
  api: { Jackpots: JackpotAPI },
  reducers: { jackpots: jackpotsReducer },
  sagas: [jackpotsSaga],
} satisfies Feature;
