/*
 * Defines the actions of the game history: one asks for a page, the other two store its rounds and
 * the state of the request.
 */
import { defineAction } from '@/core/redux/defineAction';
import type { ERequestStatus } from '@/core/redux/requestStatus';
import type { GameRound } from './records';
import type { HistoryGamesParams } from './types';

export enum EHistoryGamesActionTypes {
  GET_HISTORY_GAMES = '@history_games/GET_HISTORY_GAMES',
  SET_HISTORY_GAMES = '@history_games/SET_HISTORY_GAMES',
  SET_HISTORY_GAMES_STATUS = '@history_games/SET_HISTORY_GAMES_STATUS',
}

export const getHistoryGames = defineAction(
  EHistoryGamesActionTypes.GET_HISTORY_GAMES,
  (requestParams: HistoryGamesParams) => ({ requestParams }),
);

/**
 * `pagesCount` travels with the rounds, so that the list and its number of pages change in one
 * step.
 */
export const setHistoryGames = defineAction(
  EHistoryGamesActionTypes.SET_HISTORY_GAMES,
  (games: GameRound[], pagesCount: number) => ({ games, pagesCount }),
);

export const setHistoryGamesStatus = defineAction(
  EHistoryGamesActionTypes.SET_HISTORY_GAMES_STATUS,
  (status: ERequestStatus) => ({ status }),
);
