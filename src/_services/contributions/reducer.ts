/*
 * Supplies the starting state of the contributions slice: empty objects for lists, counts and
 * search results, and the status INIT.
 */
import { createReducer } from '@reduxjs/toolkit';
import { ERequestStatus } from '@/core/redux/requestStatus';
import type { ContributionsState } from './types';

const initialState: ContributionsState = {
  casino: {},
  livedealers: {},
  casinoCount: {},
  livedealersCount: {},
  casinoSearch: {},
  livedealersSearch: {},
  contributionStatus: ERequestStatus.INIT,
  searchWord: '',
};

export const contributionReducer = createReducer(initialState, () => {});
