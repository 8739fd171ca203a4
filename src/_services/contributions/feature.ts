/*
 * Bundles the reducer and the saga of contributions, with `satisfies` checking the shape without
 * widening the types.
 */
import type { Feature } from '@/core/feature';
import { contributionReducer } from './reducer';
import { contributionSaga } from './sagas';

export const contributions = {
  reducers: { contributions: contributionReducer },
  workflows: [contributionSaga],
} satisfies Feature;
