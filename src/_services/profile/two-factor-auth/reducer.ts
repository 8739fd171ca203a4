import { createReducer } from '@reduxjs/toolkit';
import { ERequestStatus } from '@/core/redux/requestStatus';
import type { TwoFactorAuthState } from './types';

const initialState: TwoFactorAuthState = {
  qrCode: { qr: '', otp: '', requestStatus: ERequestStatus.INIT },
  authCode: { error: false, requestStatus: ERequestStatus.INIT },
};

export const twoFactorAuthReducer = createReducer(initialState, () => {});
