import { createReducer } from '@reduxjs/toolkit';
import { ERequestStatus } from '@/core/redux/requestStatus';
import type { GamesState } from './types';

const initialState: GamesState = {
  casino: {},
  casinoTopGames: [],
  gamesBySections: { casino: {}, livedealers: {} },
  gamesForMain: {
    casino: {},
    casinoStatus: ERequestStatus.INIT,
    livedealers: {},
    livedealersStatus: ERequestStatus.INIT,
  },
  gamesSearch: {},
  liveDealersBySections: {},
  liveDealersPromo: { games: [], promo: [], status: ERequestStatus.INIT },
  liveDealersTopGames: [],
  livedealers: {},
  casinoTopGamesStatus: ERequestStatus.INIT,
  liveDealersTopGamesStatus: ERequestStatus.INIT,
};

export const gamesReducers = createReducer(initialState, () => {});
