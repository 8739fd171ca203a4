import { createReducer } from '@reduxjs/toolkit';
import { profileLimitsState } from './types';

export const profileLimits = createReducer(profileLimitsState, () => {});
