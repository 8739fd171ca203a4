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

export interface ServerHistoryGames {
  rounds_history: (Omit<GameRound, 'gameName'> & { ext_id: string })[];
  /** By the `ext_id` of the rounds. */
  game_names: Record<string, string | undefined>;
  page_count: number;
}

export interface HistoryGamesParams {
  /** From 1. */
  page_num: number;
  /** Days: "2024-03-05". */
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

export const profileHistoryGamesState: ProfileHistoryGamesState = {
  pagesCount: 0,
  games: [],
  status: ERequestStatus.INIT,
};
