/*
 * Keeps the terminal's data and the status of its request. A change of status leaves the data
 * alone, while clearing restores the initial state and with it the status `INIT`.
 */
import { createReducer } from '@reduxjs/toolkit';
import { clearKestrixData, setKestrixData, setKestrixDataRequestStatus } from './actions';
import { kestrixState } from './types';

export const kestrixReducer = createReducer(kestrixState, (builder) =>
  builder
    .addCase(setKestrixData, (state, { kestrixData }) => {
      state.kestrixData = kestrixData;
    })
    .addCase(setKestrixDataRequestStatus, (state, { status }) => {
      state.requestStatus = status;
    })
    .addCase(clearKestrixData, () => kestrixState),
);
