/*
 * Keeps the list of active bonuses, the status of its request and a removal status for each bonus
 * ID. Wagering progress that arrives between requests changes one bonus in place, without a
 * refetch.
 */
import { createReducer } from '@reduxjs/toolkit';
import { isSameId } from '@/core/http/readers';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { wsActiveBonusWagerPercent } from '../actions';
import { setActiveBonusesAction, setActiveBonusesRequestStatusAction, setRemovalStatusAction } from './actions';
import { promoActiveBonusesState } from './types';

export const activeBonusesReducers = createReducer(promoActiveBonusesState, (builder) =>
  builder
    .addCase(setActiveBonusesAction, (state, { bonuses }) => {
      state.requestStatus = ERequestStatus.FULFILLED;
      state.data = bonuses;
    })
    .addCase(setActiveBonusesRequestStatusAction, (state, { requestStatus }) => {
      state.requestStatus = requestStatus;
    })
    .addCase(setRemovalStatusAction, (state, { bonusId, status }) => {
      state.removals[bonusId] = status;
    })
    .addCase(wsActiveBonusWagerPercent, (state, { data: { btr, wb } }) => {
      const bonus = state.data.find(({ bonustransaction }) => isSameId(bonustransaction, btr));
      // A message about a bonus that isn't in the list is dropped. The sign is turned because
      // `wager_bets` is kept negative: a `wb` of 3350 is stored as -3350.
      if (bonus) bonus.wager_bets = -wb;
    }),
);
