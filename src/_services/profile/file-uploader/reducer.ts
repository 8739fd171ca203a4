import { createReducer } from '@reduxjs/toolkit';
import { setUserLogout } from '@/_services/user/actions';
import type { ProfileFileUploaderState } from './types';

const initialState: ProfileFileUploaderState = {
  queue: [],
};

export const profileFileUploader = createReducer(initialState, (builder) =>
  builder.addCase(setUserLogout, () => initialState),
);
