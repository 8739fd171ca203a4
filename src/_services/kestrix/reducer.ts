import { createReducer } from '@reduxjs/toolkit';
import { kestrixState } from './types';

export const kestrixReducer = createReducer(kestrixState, () => {});
