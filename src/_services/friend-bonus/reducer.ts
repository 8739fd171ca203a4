/*
 * Stores the referral bonus and the status of its request.
 */
import { createReducer } from '@reduxjs/toolkit';
import { setFriendBonus, setFriendBonusRequestStatus } from './actions';
import { friendBonusState } from './types';

export const friendBonusReducer = createReducer(friendBonusState, (builder) =>
  builder
    .addCase(setFriendBonus, (state, { data: { active, link, total, referees, banner } }) => {
      // Copies named fields into the existing state, so `requestStatus` stays and other response
      // fields are left out.
      Object.assign(state, { active, link, total, referees, banner });
    })
    .addCase(setFriendBonusRequestStatus, (state, { status }) => {
      state.requestStatus = status;
    }),
);
