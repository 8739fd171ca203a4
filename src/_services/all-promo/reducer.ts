/*
 * Holds the rows of references for both lobbies and the status of their requests. New rows replace
 * a lobby's old ones as a whole.
 */
import { createReducer } from '@reduxjs/toolkit';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { keepState } from '@/core/redux/reset';
import { setAllPromoStatus, setCasinoAllPromo, setLiveDealersAllPromo } from './actions';
import type { AllPromoState } from './types';

// Kept on sign-out, because visitors see the same rows of promotions.
keepState('allPromo', { onSignOut: true });

/**
 * The empty objects mean that no rows have come yet, which differs from rows without promotions.
 */
const initialState: AllPromoState = {
  casinoAllPromo: {},
  liveDealersAllPromo: {},
  status: { casino: ERequestStatus.INIT, liveDealers: ERequestStatus.INIT },
};

export const allPromoReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setCasinoAllPromo, (state, { casinoAllPromo }) => {
      state.casinoAllPromo = casinoAllPromo;
    })
    .addCase(setLiveDealersAllPromo, (state, { liveDealersAllPromo }) => {
      state.liveDealersAllPromo = liveDealersAllPromo;
    })
    .addCase(setAllPromoStatus, (state, { status }) => {
      // Merged, since an action can carry one lobby's status: `{ casino: … }` must leave
      // `liveDealers` unchanged.
      Object.assign(state.status, status);
    }),
);
