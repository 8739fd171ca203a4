import { createReducer } from '@reduxjs/toolkit';
import { gameState } from './types';

export const gameReducers = createReducer(gameState, () => {});
