import { createReducer } from '@reduxjs/toolkit';
import { userLoginSuccess } from '@/_services/auth/authentication/actions';
import { ERequestStatus } from '@/core/redux/requestStatus';
import type { EmailConfirmationState } from './types';

const initialState: EmailConfirmationState = {
  attemptsLimitReached: false,
  error: undefined,
  emailChangeError: undefined,
  resendStatus: undefined,
  requestStatusCode: ERequestStatus.INIT,
  requestStatusResend: ERequestStatus.INIT,
  shouldConfirmEmailWithCode: undefined,
};

// A sign-out keeps the state: the server may end a session to have the address confirmed first.
export const emailConfirmationReducer = createReducer(initialState, (builder) =>
  builder.addCase(userLoginSuccess, () => initialState),
);
