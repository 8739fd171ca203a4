import { createReducer } from '@reduxjs/toolkit';
import { setUserLogout } from '@/_services/user/actions';
import { ERequestStatus } from '@/core/redux/requestStatus';
import type { ShopState } from './types';

const initialState: ShopState = {
  requestStatus: ERequestStatus.INIT,
  data: [],
};

export const shopReducers = createReducer(initialState, (builder) =>
  builder.addCase(setUserLogout, () => initialState),
);
