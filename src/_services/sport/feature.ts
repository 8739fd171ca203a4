import type { Feature } from '@/core/feature';
import { SportApi } from './api';
import { sportReducer } from './reducer';
import { sportSaga } from './sagas';

export const sport = {
  api: { Sport: SportApi },
  reducers: { sport: sportReducer },
  sagas: [sportSaga],
} satisfies Feature;
