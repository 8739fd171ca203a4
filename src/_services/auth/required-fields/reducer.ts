import { createReducer } from '@reduxjs/toolkit';
import { userLoginSuccess } from '@/_services/auth/authentication/actions';
import { ERequestStatus } from '@/core/redux/requestStatus';
import type { FillRequiredFieldsState } from './types';

const initialState: FillRequiredFieldsState = {
  error: [],
  request: ERequestStatus.INIT,
  shouldConfirmEmail: false,
};

// A sign-out keeps the state: the player is signed out to confirm the address that they have just given.
export const fillRequiredFieldsReducer = createReducer(initialState, (builder) =>
  builder.addCase(userLoginSuccess, () => initialState),
);
