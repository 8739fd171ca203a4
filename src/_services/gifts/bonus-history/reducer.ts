import { createReducer } from '@reduxjs/toolkit';
import { ERequestStatus } from '@/core/redux/requestStatus';
import type { BonusHistoryState } from './types';

const initialState: BonusHistoryState = {
  bonusHistoryData: [],
  bonusHistoryDataStatus: ERequestStatus.INIT,
  sort: { currentCategory: '', previousCategory: '', isReverseOrder: false },
  total: 0,
  pageCount: 0,
};

export const bonusHistoryReducers = createReducer(initialState, () => {});
