import { createReducer } from '@reduxjs/toolkit';
import type { RebateState } from './types';

const initialState: RebateState = { available: false };

export const rebateReducer = createReducer(initialState, () => {});
