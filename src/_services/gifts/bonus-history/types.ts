import { ERequestStatus } from '@/core/redux/requestStatus';

/** A bonus of the past. Amounts are in hundredths of its currency's unit. */
export interface BonusHistoryItem {
  date: string;
  /** Hours. */
  ttl: number;
  amount: number;
  currency: string;
  status: 'Active' | 'Wagered' | 'Cancelled' | 'Nulled';
  wager: number;
  wager_target: number;
  /** What was wagered, as a negative number. */
  wager_bets: number;
  cap?: number;
  penalty_amount?: number;
  max_bet?: number;
}

export interface BonusHistoryState {
  bonusHistoryData: BonusHistoryItem[];
  bonusHistoryDataStatus: ERequestStatus;
  sort: { currentCategory: string; previousCategory: string; isReverseOrder: boolean };
  total: number;
  pageCount: number;
}

export const bonusHistoryState: BonusHistoryState = {
  bonusHistoryData: [],
  bonusHistoryDataStatus: ERequestStatus.INIT,
  sort: { currentCategory: '', previousCategory: '', isReverseOrder: false },
  total: 0,
  pageCount: 0,
};
