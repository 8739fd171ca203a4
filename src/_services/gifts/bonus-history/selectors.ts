import type { RootState } from '@/app/state';

export const getBonusHistoryData = (state: RootState) => state.bonusHistory.bonusHistoryData;
/** The sum of all bonuses received, in hundredths. */
export const getBonusHistoryTotal = (state: RootState) => state.bonusHistory.total;
export const getBonusHistoryPageCount = (state: RootState) => state.bonusHistory.pageCount;
export const getBonusHistoryDataStatus = (state: RootState) => state.bonusHistory.bonusHistoryDataStatus;
