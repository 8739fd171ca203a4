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

keepState('sport', {
  // Keeps the bets that a visitor has selected.
  onSignIn: true,
  // Visitors see the same banners.
  onSignOut: ['sportBanners'],
  // `useNativeSport` reloads the sportsbook itself.
  onCurrencyOrLanguageChange: true,
});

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
