import { createReducer } from '@reduxjs/toolkit';
import { setUserLogout } from '@/_services/user/actions';
import { ERequestStatus } from '@/core/redux/requestStatus';
import type { TwoFactorAuthState } from './types';

const initialState: TwoFactorAuthState = {
  qrCode: { qr: '', otp: '', requestStatus: ERequestStatus.INIT },
  authCode: { error: false, requestStatus: ERequestStatus.INIT },
};

export const twoFactorAuthReducer = createReducer(initialState, (builder) =>
  builder.addCase(setUserLogout, () => initialState),
);
