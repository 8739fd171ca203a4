import { createReducer } from '@reduxjs/toolkit';
import { userLoginSuccess } from '@/_services/auth/authentication/actions';
import { setUserLogout } from '@/_services/user/actions';
import { EMultiGamesMode, type GameState } from './types';

const initialState: GameState = {
  gameData: {},
  gameTournaments: {},
  gameContests: {},
  balanceBySession: {},
  multiGamesMode: EMultiGamesMode.ONE_GAME,
  allowedCurrencies: [],
};

export const gameReducers = createReducer(initialState, (builder) =>
  builder.addCase(userLoginSuccess, () => initialState).addCase(setUserLogout, () => initialState),
);
