import { createReducer } from '@reduxjs/toolkit';
import { setUserLogout } from '@/_services/user/actions';
import { ERequestStatus } from '@/core/redux/requestStatus';
import type { ProfileVerificationState } from './types';

const initialState: ProfileVerificationState = {
  verification: { data: [], status: ERequestStatus.INIT },
  phoneIsValid: {
    data: true,
    callAllowed: false,
    labelType: 'sms',
    sendDelay: 0,
    status: ERequestStatus.INIT,
    statusServerValidate: ERequestStatus.INIT,
    errors: [],
    lastOtpCall: undefined,
  },
  verificationSms: { status: ERequestStatus.INIT, errors: [], maxAttempts: false },
  wealthDeclaration: null,
};

export const profileVerification = createReducer(initialState, (builder) =>
  builder.addCase(setUserLogout, () => initialState),
);
