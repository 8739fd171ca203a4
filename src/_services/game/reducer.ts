import { createReducer } from '@reduxjs/toolkit';
import { EMultiGamesMode, type GameState } from './types';

const initialState: GameState = {
  gameData: {},
  gameTournaments: {},
  gameContests: {},
  balanceBySession: {},
  multiGamesMode: EMultiGamesMode.ONE_GAME,
  allowedCurrencies: [],
};

export const gameReducers = createReducer(initialState, () => {});
