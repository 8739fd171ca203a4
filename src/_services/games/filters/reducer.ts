import { createReducer } from '@reduxjs/toolkit';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { setGamesBySearch } from '../actions';
import {
  clearFiltersMenuItems,
  clearMobileDraftAction,
  getMobileDraftAction,
  setFiltersMenuItems,
  setFiltersMenuStatus,
  setMobileDraftCountAction,
} from './actions';
import { filtersState } from './types';

export const filtersReducers = createReducer(filtersState, (builder) =>
  builder
    .addCase(setFiltersMenuItems, (state, { section, category, menuItems }) => {
      if (!state[section]) return;
      // Replaced instead of merged, since the disabled values depend on the requested filters.
      state[section][category] = menuItems;
      // Otherwise, opening the menu would fetch it again without the selected filters.
      state.menuStatus[section][category] = ERequestStatus.FULFILLED;
    })
    .addCase(setFiltersMenuStatus, (state, { section, category, status }) => {
      state.menuStatus[section][category] = status;
    })
    .addCase(getMobileDraftAction, (state) => {
      state.mobileDraft = { status: ERequestStatus.PENDING };
    })
    .addCase(setMobileDraftCountAction, (state, { count }) => {
      state.mobileDraft = { count, status: ERequestStatus.FULFILLED };
    })
    .addCase(clearMobileDraftAction, (state) => {
      state.mobileDraft = undefined;
    })
    // The page shows other games now, so the draft's number of games is outdated.
    .addCase(setGamesBySearch, (state) => {
      state.mobileDraft = undefined;
    })
    .addCase(clearFiltersMenuItems, () => filtersState),
);
