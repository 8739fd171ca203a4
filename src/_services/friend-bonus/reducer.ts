import { createReducer } from '@reduxjs/toolkit';
import { setUserLogout } from '@/_services/user/actions';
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

export const friendBonusReducer = createReducer(initialState, (builder) =>
  builder.addCase(setUserLogout, () => initialState),
);
