import { createReducer } from '@reduxjs/toolkit';
import { ERequestStatus } from '@/core/redux/requestStatus';
import type { ProfilePrivacyState } from './types';

const initialState: ProfilePrivacyState = {
  status: ERequestStatus.INIT,
  anonymity: '',
  phones: [],
  disabled_groups: [],
  web_push: false,
  subscriptions: {
    transactional: { deposit: false, cashback_rebate: false, withdraw: false },
    tournaments_and_contests: { winners: false, new_rounds: false },
    promo: { deposit_bonus: false, freespins: false, info_digest: false, non_deposit_bonus: false },
  },
};

export const profilePrivacy = createReducer(initialState, () => {});
