import { createReducer } from '@reduxjs/toolkit';
import { setUserLogout } from '@/_services/user/actions';
import type { SportState } from './types';

const initialState: SportState = {
  betsTotal: 0,
  betslipOpen: false,
  sportBanners: undefined,
  sportData: undefined,
};

// The start record holds the player's session; the banners are everyone's.
export const sportReducer = createReducer(initialState, (builder) =>
  builder.addCase(setUserLogout, ({ sportBanners }) => ({ ...initialState, sportBanners })),
);
