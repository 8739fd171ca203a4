import { createReducer } from '@reduxjs/toolkit';
import { friendBonusState } from './types';

export const friendBonusReducer = createReducer(friendBonusState, () => {});
