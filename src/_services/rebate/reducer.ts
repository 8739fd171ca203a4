import { createReducer } from '@reduxjs/toolkit';
import { setUserLogout } from '@/_services/user/actions';
import type { RebateState } from './types';

const initialState: RebateState = { available: false };

export const rebateReducer = createReducer(initialState, (builder) =>
  builder.addCase(setUserLogout, () => initialState),
);
