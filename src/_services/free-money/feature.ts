import type { Feature } from '@/core/feature';
import { FreeMoneyAPI } from './api';
import { freeMoneyReducer } from './reducer';
import { freeMoneySaga } from './sagas';

export const freeMoney = {
  api: { FreeMoney: FreeMoneyAPI },
  reducers: { freeMoney: freeMoneyReducer },
  workflows: [freeMoneySaga],
} satisfies Feature;
