/*
 * Holds the casino and live-dealer filters with a mobile draft. Logging out puts back the empty
 * initial state.
 */
import { createReducer } from '@reduxjs/toolkit';
import { setUserLogout } from '@/_services/user/actions';
import type { FiltersState } from './types';

const initialState: FiltersState = {
  casino: {},
  livedealers: {},
  mobileDraft: undefined,
};

export const filtersReducers = createReducer(initialState, (builder) =>
  builder.addCase(setUserLogout, () => initialState),
);
