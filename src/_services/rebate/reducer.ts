import { createReducer } from '@reduxjs/toolkit';
import { rebateState } from './types';

export const rebateReducer = createReducer(rebateState, () => {});
