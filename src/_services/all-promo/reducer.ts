import { createReducer } from '@reduxjs/toolkit';
import { setCasinoAllPromo, setLiveDealersAllPromo } from './actions';
import type { AllPromoState } from './types';

const initialState: AllPromoState = {
  casinoAllPromo: {},
  liveDealersAllPromo: {},
};

export const allPromoReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setCasinoAllPromo, (state, { casinoAllPromo }) => {
      state.casinoAllPromo = casinoAllPromo;
    })
    .addCase(setLiveDealersAllPromo, (state, { liveDealersAllPromo }) => {
      state.liveDealersAllPromo = liveDealersAllPromo;
    }),
);
