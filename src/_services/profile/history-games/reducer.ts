import { createReducer } from '@reduxjs/toolkit';
import { profileHistoryGamesState } from './types';

export const profileHistoryGames = createReducer(profileHistoryGamesState, () => {});
