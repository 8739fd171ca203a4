import { createReducer } from '@reduxjs/toolkit';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { userLoginSuccess } from './actions';
import type { UserAuthenticationState } from './types';

const initialState: UserAuthenticationState = {
  error: undefined,
  alertError: '',
  request: ERequestStatus.INIT,
  shouldConfirmEmail: false,
  twoFactorAuthorization: false,
  waitCryptoConnection: false,
};

export const userAuthenticationReducer = createReducer(initialState, (builder) =>
  builder.addCase(userLoginSuccess, (state) => {
    state.request = ERequestStatus.FULFILLED;
    state.shouldConfirmEmail = false;
  }),
);
