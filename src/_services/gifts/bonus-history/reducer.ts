import { createReducer } from '@reduxjs/toolkit';
import { bonusHistoryState } from './types';

export const bonusHistoryReducers = createReducer(bonusHistoryState, () => {});
