import { createReducer } from '@reduxjs/toolkit';
import { achievementsState } from './types';

export const achievementsReducers = createReducer(achievementsState, () => {});
