import { createReducer } from '@reduxjs/toolkit';
import { gameNativeState } from './types';

export const gameNative = createReducer(gameNativeState, () => {});
