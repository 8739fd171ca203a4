import { createReducer } from '@reduxjs/toolkit';
import { freeMoneyState } from './types';

// The records carry the player's standings, so they leave with the player.
export const freeMoneyReducer = createReducer(freeMoneyState, () => {});
