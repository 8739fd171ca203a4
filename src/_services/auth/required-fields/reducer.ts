import { createReducer } from '@reduxjs/toolkit';
import { keepState } from '@/core/redux/reset';
import { setRequiredFieldsErrors, setRequiredFieldsRequestStatus, setShouldConfirmEmail } from './actions';
import { fillRequiredFieldsState } from './types';

// Kept on sign-out: the server may sign out players until they have confirmed their new address.
keepState('fillRequiredFields', { onSignOut: true, onCurrencyOrLanguageChange: true });

export const fillRequiredFieldsReducer = createReducer(fillRequiredFieldsState, (builder) =>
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
