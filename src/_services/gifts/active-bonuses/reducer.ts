import { createReducer } from '@reduxjs/toolkit';
import { wsActiveBonusWagerPercent } from '@/_services/gifts/actions';
import { isSameId } from '@/core/http/isSameId';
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
      const bonus = state.data.find(({ bonustransaction }) => isSameId(bonustransaction, btr));
      if (bonus && wb != null) bonus.wager_bets = -wb;
    }),
);
