import { createReducer } from '@reduxjs/toolkit';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { wsActiveBonusWagerPercent } from '../actions';
import { getActiveBonusesRemoveAction, setActiveBonusesAction, setActiveBonusesRequestStatusAction } from './actions';
import { promoActiveBonusesState } from './types';

export const activeBonusesReducers = createReducer(promoActiveBonusesState, (builder) =>
  builder
    .addCase(setActiveBonusesAction, (_, { bonuses }) => ({ requestStatus: ERequestStatus.FULFILLED, data: bonuses }))
    .addCase(setActiveBonusesRequestStatusAction, (state, { requestStatus }) => {
      state.requestStatus = requestStatus;
      if (requestStatus === ERequestStatus.REJECTED) state.removingId = undefined;
    })
    .addCase(getActiveBonusesRemoveAction, (state, { bonusId }) => {
      state.removingId = bonusId;
    })
    .addCase(wsActiveBonusWagerPercent, (state, { data: { btr, wb } }) => {
      const bonus = state.data.find(({ bonustransaction }) => bonustransaction === btr);
      if (bonus) bonus.wager_bets = -wb;
    }),
);
