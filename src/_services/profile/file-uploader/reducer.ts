import { createReducer } from '@reduxjs/toolkit';
import type { ProfileFileUploaderState } from './types';

const initialState: ProfileFileUploaderState = {
  queue: [],
};

export const profileFileUploader = createReducer(initialState, () => {});
