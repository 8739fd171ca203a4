import { createReducer } from '@reduxjs/toolkit';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { setBonusHistory, setBonusHistoryStatus } from './actions';
import { bonusHistoryState } from './types';

export const bonusHistoryReducers = createReducer(bonusHistoryState, (builder) =>
  builder
    .addCase(setBonusHistory, (state, { bonusHistoryData, total, pageCount }) => ({
      ...state,
      bonusHistoryData,
      total,
      pageCount,
      bonusHistoryDataStatus: ERequestStatus.FULFILLED,
    }))
    .addCase(setBonusHistoryStatus, (state, { status }) => {
      state.bonusHistoryDataStatus = status;
    }),
);
