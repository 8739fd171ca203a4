import { createReducer } from '@reduxjs/toolkit';
import { setUserLogout } from '@/_services/user/actions';
import type { KestrixState } from './types';

const initialState: KestrixState = { kestrixData: undefined };

export const kestrixReducer = createReducer(initialState, (builder) =>
  builder.addCase(setUserLogout, () => initialState),
);
