import { defineAction } from '@/core/redux/defineAction';
import type { ERequestStatus } from '@/core/redux/requestStatus';
import type { EGameSections, GamesForMain } from './types';

export enum EGamesActionTypes {
  GET_GAMES_BY_SECTION = '@games/GET_GAMES_BY_SECTION',
  SET_GAMES_BY_SECTION = '@games/SET_GAMES_BY_SECTION',
  REMOVE_GAMES_BY_SECTION = '@games/REMOVE_GAMES_BY_SECTION',
  GET_GAMES_FOR_MAIN = '@games/GET_GAMES_FOR_MAIN',
  SET_GAMES_FOR_MAIN = '@games/SET_GAMES_FOR_MAIN',
  SET_GAMES_FOR_MAIN_STATUS = '@games/SET_GAMES_FOR_MAIN_STATUS',
  CLEAR_GAMES_FOR_MAIN = '@games/CLEAR_GAMES_FOR_MAIN',
  GET_LIVE_DEALERS = '@games/GET_LIVE_DEALERS',
  SET_LIVE_DEALERS = '@games/SET_LIVE_DEALERS',
  GET_UPDATE_LIVE_DEALERS = '@games/GET_UPDATE_LIVE_DEALERS',
  UPDATE_LIVE_DEALERS = '@games/UPDATE_LIVE_DEALERS',
  GET_LIVE_DEALERS_PROMO = '@games/GET_LIVE_DEALERS_PROMO',
  SET_LIVE_DEALERS_PROMO = '@games/SET_LIVE_DEALERS_PROMO',
  SET_LIVE_DEALERS_PROMO_STATUS = '@games/SET_LIVE_DEALERS_PROMO_STATUS',
  GET_LIVE_DEALERS_BY_SECTION = '@games/GET_LIVE_DEALERS_BY_SECTION',
  SET_LIVE_DEALERS_BY_SECTION = '@games/SET_LIVE_DEALERS_BY_SECTION',
  WS_LIVE_DEALERS_UPDATE = '@games/WS_LIVE_DEALERS_UPDATE',
  GET_GAMES_BY_SEARCH = '@games/GET_GAMES_BY_SEARCH',
  CANCEL_SEARCH_CALL = '@games/CANCEL_SEARCH_CALL',
  UPDATE_GAMES_BY_SEARCH = '@games/UPDATE_GAMES_BY_SEARCH',
  SET_GAMES_BY_SEARCH = '@games/SET_GAMES_BY_SEARCH',
  REMOVE_GAMES_BY_SEARCH = '@games/REMOVE_GAMES_BY_SEARCH',
  GET_CASINO_TOP_GAMES = '@games/GET_CASINO_TOP_GAMES',
  SET_CASINO_TOP_GAMES = '@games/SET_CASINO_TOP_GAMES',
  GET_LIVE_DEALERS_TOP_GAMES = '@games/GET_LIVE_DEALERS_TOP_GAMES',
  SET_LIVE_DEALERS_TOP_GAMES = '@games/SET_LIVE_DEALERS_TOP_GAMES',
}

export const removeGamesBySection = defineAction(EGamesActionTypes.REMOVE_GAMES_BY_SECTION);

export const getGamesForMain = defineAction(EGamesActionTypes.GET_GAMES_FOR_MAIN, (section: EGameSections) => ({
  section,
}));

export const setGamesForMain = defineAction(EGamesActionTypes.SET_GAMES_FOR_MAIN, (gamesForMain: GamesForMain) => ({
  gamesForMain,
}));

export const setGamesForMainStatus = defineAction(
  EGamesActionTypes.SET_GAMES_FOR_MAIN_STATUS,
  (section: EGameSections, status: ERequestStatus) => ({ section, status }),
);

export const clearGamesForMain = defineAction(EGamesActionTypes.CLEAR_GAMES_FOR_MAIN);

export const wsLiveDealersUpdate = defineAction(EGamesActionTypes.WS_LIVE_DEALERS_UPDATE);
