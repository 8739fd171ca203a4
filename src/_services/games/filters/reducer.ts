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
      // Each answer brings the menu whole: its disabled values belong to the choice that was asked with.
      if (!state[section]) return;
      state[section][category] = menuItems;
      // The menu's own request would bring one without the choice.
      if (menuItems.length > 0) state.menuStatus[section][category] = ERequestStatus.FULFILLED;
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
    .addCase(setGamesBySearch, (state) => {
      state.mobileDraft = undefined;
    })
    .addCase(clearFiltersMenuItems, () => filtersState),
);
