import { ERequestStatus } from '@/core/redux/requestStatus';
import type { BonusHistoryItem } from './records';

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
