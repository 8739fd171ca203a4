import { createReducer } from '@reduxjs/toolkit';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { setRequiredFieldsErrors, setRequiredFieldsRequestStatus, setShouldConfirmEmail } from './actions';
import type { FillRequiredFieldsState } from './types';

const initialState: FillRequiredFieldsState = {
  error: [],
  request: ERequestStatus.INIT,
  shouldConfirmEmail: false,
};

// A sign-out keeps the state: the player is signed out to confirm the address that they have just given.
export const fillRequiredFieldsReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setRequiredFieldsErrors, (state, { errors }) => {
      state.error = errors;
    })
    .addCase(setRequiredFieldsRequestStatus, (state, { status }) => {
      state.request = status;
    })
    .addCase(setShouldConfirmEmail, (state, { show }) => {
      state.shouldConfirmEmail = show;
    }),
);
