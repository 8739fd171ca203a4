import { createReducer } from '@reduxjs/toolkit';
import { ERequestStatus } from '@/core/redux/requestStatus';
import type { ProfileLimitsState } from './types';

const initialState: ProfileLimitsState = {
  limitsRequestStatus: ERequestStatus.INIT,
  netDeposit: { amount: undefined, requestStatus: ERequestStatus.INIT, error: '' },
  realityCheck: { period: 0, state: undefined },
};

export const profileLimits = createReducer(initialState, () => {});
