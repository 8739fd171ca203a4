import { createReducer } from '@reduxjs/toolkit';
import { setUserLogout } from '@/_services/user/actions';
import { ERequestStatus } from '@/core/redux/requestStatus';
import type { PromoActiveBonusesState } from './types';

const initialState: PromoActiveBonusesState = {
  data: [],
  requestStatus: ERequestStatus.INIT,
};

export const activeBonusesReducers = createReducer(initialState, (builder) =>
  builder.addCase(setUserLogout, () => initialState),
);
