import { createReducer } from '@reduxjs/toolkit';
import type { KestrixState } from './types';

const initialState: KestrixState = { kestrixData: undefined };

export const kestrixReducer = createReducer(initialState, () => {});
