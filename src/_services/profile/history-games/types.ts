import { ERequestStatus } from '@/core/redux/requestStatus';

/** One round of a game. Amounts are in hundredths of the currency's unit. */
export interface GameRound {
  _id: string;
  win: number;
  bet: number;
  date: string;
  gameName?: string;
  currency: string;
}

export interface ProfileHistoryGamesState {
  pagesCount: number;
  games: GameRound[];
  status: ERequestStatus;
}

export const profileHistoryGamesState: ProfileHistoryGamesState = {
  pagesCount: 0,
  games: [],
  status: ERequestStatus.INIT,
};
