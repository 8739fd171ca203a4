import { createReducer } from '@reduxjs/toolkit';
import { ERequestStatus } from '@/core/redux/requestStatus';
import type { ProfileSecurityState } from './types';

const initialState: ProfileSecurityState = {
  password: { errors: false, requestStatus: ERequestStatus.INIT },
  authHistory: { items: null, activePage: 1, pageCount: 0, requestStatus: ERequestStatus.INIT },
  paymentConfirm: { requestStatus: ERequestStatus.INIT },
};

export const profileSecurity = createReducer(initialState, () => {});
