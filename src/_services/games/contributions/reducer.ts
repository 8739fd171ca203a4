import { createReducer } from '@reduxjs/toolkit';
import { preserve } from '@/core/redux/preserve';
import { getGamesGids, mergeIds } from '../mergeGames';
import {
  clearContributions,
  removeContributionSearch,
  setContributionCasinoAction,
  setContributionCasinoSearch,
  setContributionLiveDealersAction,
  setContributionLivedealersSearch,
  setContributionSearchStatus,
  setContributionsStatus,
  setNextPageStatus,
} from './actions';
import { contributionsState } from './types';

preserve('contributions');

// A page without new games is the last one, even if the server's count is higher.
export const contributionReducer = createReducer(contributionsState, (builder) =>
  builder
    .addCase(setContributionCasinoAction, (state, { contributions: { games, count } }) => {
      for (const [category, list] of Object.entries(games)) {
        const stored = state.casino[category];
        const ids = mergeIds(stored, list);
        state.casino[category] = ids;
        state.casinoCount[category] = ids.length > (stored?.length ?? 0) ? (count?.[category] ?? 0) : ids.length;
      }
    })
    .addCase(setContributionLiveDealersAction, (state, { contributions: { games, count } }) => {
      for (const [category, list] of Object.entries(games)) {
        const stored = state.livedealers[category];
        const ids = mergeIds(stored, list);
        state.livedealers[category] = ids;
        // The parser renames the category "livedealers" to "all", but not in `count`.
        state.livedealersCount[category] =
          ids.length > (stored?.length ?? 0) ? (count?.[category] ?? count?.livedealers ?? 0) : ids.length;
      }
    })
    .addCase(setContributionsStatus, (state, { status }) => {
      state.contributionStatus = status;
    })
    .addCase(setNextPageStatus, (state, { section, status }) => {
      state.nextPageStatus[section] = status;
    })
    .addCase(setContributionCasinoSearch, (state, { casino, searchWord }) => {
      state.casinoSearch = { all: getGamesGids(casino.games) };
      state.searchCount.casino = casino.count;
      state.searchWord = searchWord;
    })
    .addCase(setContributionLivedealersSearch, (state, { livedealers }) => {
      state.livedealersSearch = { all: getGamesGids(livedealers.games) };
      state.searchCount.livedealers = livedealers.count;
    })
    .addCase(setContributionSearchStatus, (state, { status }) => {
      state.searchStatus = status;
    })
    .addCase(removeContributionSearch, (state) => {
      state.casinoSearch = {};
      state.searchWord = '';
    })
    .addCase(clearContributions, (state) => {
      Object.assign(state, { casinoSearch: {}, casino: {}, livedealers: {}, searchWord: '' });
    }),
);
