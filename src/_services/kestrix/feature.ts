/*
 * Bundles the terminal's API, reducer and saga; the selectors and the saga rely on the keys
 * `kestrix` and `Kestrix`.
 */
import type { Feature } from '@/core/feature';
import { KestrixApi } from './api';
import { kestrixReducer } from './reducer';
import { kestrixSaga } from './sagas';

export const kestrix = {
  api: { Kestrix: KestrixApi },
  reducers: { kestrix: kestrixReducer },
  sagas: [kestrixSaga],
} satisfies Feature;
