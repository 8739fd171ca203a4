import { createReducer } from '@reduxjs/toolkit';
import { keepState } from '@/core/redux/reset';
import {
  clearSportData,
  setBanners,
  setBetslipOpen,
  setBetsTotal,
  setSportData,
  setSportDataRequestStatus,
} from './actions';
import { sportState } from './types';

// What is kept, and why:
// - Sign-in: everything, to keep the bets that a visitor has selected.
// - Sign-out: the banners, because an open page wouldn't load them again.
// - Change of currency or language: everything, because `useNativeSport` loads the sportsbook again itself.
keepState('sport', { onSignIn: true, onSignOut: ['sportBanners'], onCurrencyOrLanguageChange: true });

export const sportReducer = createReducer(sportState, (builder) =>
  builder
    .addCase(setBetsTotal, (state, { betsTotal }) => {
      state.betsTotal = betsTotal;
    })
    .addCase(setBetslipOpen, (state, { betslipOpen }) => {
      state.betslipOpen = betslipOpen;
    })
    .addCase(setBanners, (state, { sportBanners }) => {
      state.sportBanners = sportBanners;
    })
    .addCase(setSportData, (state, { sportData }) => {
      state.sportData = sportData;
    })
    .addCase(setSportDataRequestStatus, (state, { status }) => {
      state.sportDataStatus = status;
    })
    .addCase(clearSportData, (state) => {
      state.sportData = undefined;
    }),
);
