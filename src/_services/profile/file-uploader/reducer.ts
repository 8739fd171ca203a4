import { createReducer } from '@reduxjs/toolkit';
import { profileFileUploaderState } from './types';

export const profileFileUploader = createReducer(profileFileUploaderState, () => {});
