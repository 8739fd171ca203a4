import { createReducer } from '@reduxjs/toolkit';
import { sportState } from './types';

export const sportReducer = createReducer(sportState, () => {});
