import { createReducer } from '@reduxjs/toolkit';
import { ERequestStatus } from '@/core/redux/requestStatus';
import type { FriendBonusState } from './types';

const initialState: FriendBonusState = {
  requestStatus: ERequestStatus.INIT,
  active: false,
  link: '',
  total: 0,
  banner: null,
  referees: [],
};

export const friendBonusReducer = createReducer(initialState, () => {});
