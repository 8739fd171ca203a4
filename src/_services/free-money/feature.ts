/*
 * Bundles the free-money API, reducer and saga into one feature, checked against `Feature`.
 */
import type { Feature } from '@/core/feature';
import { FreeMoneyAPI } from './api';
import { freeMoneyReducer } from './reducer';
import { freeMoneySaga } from './sagas';

export const freeMoney = {
  api: { FreeMoney: FreeMoneyAPI },
  reducers: { freeMoney: freeMoneyReducer },
  sagas: [freeMoneySaga],
} satisfies Feature;
