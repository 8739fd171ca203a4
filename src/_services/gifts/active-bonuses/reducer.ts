import { createReducer } from '@reduxjs/toolkit';
import { wsActiveBonusWagerPercent } from '@/_services/gifts/actions';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { setActiveBonusesAction, setActiveBonusesRequestStatusAction } from './actions';
import { promoActiveBonusesState } from './types';

export const activeBonusesReducers = createReducer(promoActiveBonusesState, (builder) =>
  builder
    .addCase(setActiveBonusesAction, (_, { bonuses }) => ({ requestStatus: ERequestStatus.FULFILLED, data: bonuses }))
    .addCase(setActiveBonusesRequestStatusAction, (state, { requestStatus }) => {
      state.requestStatus = requestStatus;
    })
    .addCase(wsActiveBonusWagerPercent, (state, { data: { btr, wb } }) => {
      const bonus = state.data.find(({ bonustransaction }) => bonustransaction === btr);
      if (bonus) bonus.wager_bets = -wb;
    }),
);
