/*
 * Bundles the referral bonus's API, reducer and saga into one feature, checked against `Feature`.
 */
import type { Feature } from '@/core/feature';
import { FriendBonusAPI } from './api';
import { friendBonusReducer } from './reducer';
import { friendBonusSaga } from './sagas';

export const friendBonus = {
  api: { FriendBonus: FriendBonusAPI },
  reducers: { friendBonus: friendBonusReducer },
  sagas: [friendBonusSaga],
} satisfies Feature;
