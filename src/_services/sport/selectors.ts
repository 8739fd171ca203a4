import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/app/state';

export const getBetsTotalSelect = (state: RootState) => state.sport.betsTotal;
export const getSportDataSelect = (state: RootState) => state.sport.sportData;
export const getSportDataStatusSelect = (state: RootState) => state.sport.sportDataStatus;
export const getBannersSelect = (state: RootState) => state.sport.sportBanners;

/** Banners that have a text in the given language. Undefined until they are loaded. */
export const getSlidesByLang = (lang: string) =>
  createSelector(getBannersSelect, (banners) => banners?.filter(({ text }) => text[lang]));
/** @public Not used yet. */
export const getBetslipOpenedSelect = (state: RootState) => state.sport.betslipOpen;
