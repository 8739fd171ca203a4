import type { Dayjs } from 'dayjs';
import { defineAction } from '@/core/redux/defineAction';
import type { ERequestStatus } from '@/core/redux/requestStatus';
import type { BonusHistoryItem } from './records';

export enum EBonusHistoryActionTypes {
  GET_BONUS_HISTORY = '@bonusHistory/GET_BONUS_HISTORY',
  SET_BONUS_HISTORY = '@bonusHistory/SET_BONUS_HISTORY',
  SET_BONUS_HISTORY_STATUS = '@bonusHistory/SET_BONUS_HISTORY_STATUS',
}

export interface BonusHistoryRequest {
  dateFrom: Dayjs;
  dateTo: Dayjs;
  /** Starts at 1. */
  pageNum?: number;
  pageSize?: number;
}

export const getBonusHistoryAction = defineAction(
  EBonusHistoryActionTypes.GET_BONUS_HISTORY,
  (payload: BonusHistoryRequest) => ({ payload }),
);

export const setBonusHistory = defineAction(
  EBonusHistoryActionTypes.SET_BONUS_HISTORY,
  (bonusHistoryData: BonusHistoryItem[], total: number, pageCount: number) => ({ bonusHistoryData, total, pageCount }),
);

export const setBonusHistoryStatus = defineAction(
  EBonusHistoryActionTypes.SET_BONUS_HISTORY_STATUS,
  (status: ERequestStatus) => ({ status }),
);
