/*
 * Describes the request for a page of game rounds and the state that holds the answer.
 */
import { ERequestStatus } from '@/core/redux/requestStatus';
import type { GameRound } from './records';

export interface HistoryGamesParams {
  /** Starts at 1. */
  page_num: number;
  /** Dates are formatted as "2024-03-05". */
  date_from: string;
  date_to: string;
  lang?: string;
  page_size: number;
}

export interface ProfileHistoryGamesState {
  pagesCount: number;
  games: GameRound[];
  status: ERequestStatus;
}

/**
 * `INIT` tells a history not yet requested from one that loaded empty.
 */
export const profileHistoryGamesState: ProfileHistoryGamesState = {
  pagesCount: 0,
  games: [],
  status: ERequestStatus.INIT,
};
