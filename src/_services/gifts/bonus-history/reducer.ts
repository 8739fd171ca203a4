import { createReducer } from '@reduxjs/toolkit';
import { setUserLogout } from '@/_services/user/actions';
import { ERequestStatus } from '@/core/redux/requestStatus';
import type { BonusHistoryState } from './types';

const initialState: BonusHistoryState = {
  bonusHistoryData: [],
  bonusHistoryDataStatus: ERequestStatus.INIT,
  sort: { currentCategory: '', previousCategory: '', isReverseOrder: false },
  total: 0,
  pageCount: 0,
};

export const bonusHistoryReducers = createReducer(initialState, (builder) =>
  builder.addCase(setUserLogout, () => initialState),
);
