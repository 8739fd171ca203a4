/*
 * Stores the contribution page's lists as game ids, with totals, statuses and the current search
 * word. Pages of the full lists are merged here, whereas search results arrive complete from the
 * saga and replace what was stored. The totals decide whether the page asks for more games, so
 * they must agree with the length of the merged lists.
 */
import { createReducer } from '@reduxjs/toolkit';
import { keepState } from '@/core/redux/reset';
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

keepState('contributions', 'onAnySessionChange');

/** The server's count can be too high, so a page without new games ends the list. */
const getTotal = (ids: string[], previousIds: string[] = [], serverCount = ids.length) =>
  ids.length > previousIds.length ? serverCount : ids.length;

export const contributionReducer = createReducer(contributionsState, (builder) =>
  builder
    .addCase(setContributionCasinoAction, (state, { contributions: { games, count } }) => {
      for (const [category, list] of Object.entries(games)) {
        const stored = state.casino[category];
        // `stored` must hold the ids from before the merge, since `getTotal` compares both
        // lengths. If 60 ids are stored and a page adds 55 new ones, the list has 115 and the
        // server's count applies. If the page adds none, the total becomes 60, which equals the
        // next offset and stops further loading.
        const ids = mergeIds(stored, list);
        state.casino[category] = ids;
        state.casinoCount[category] = getTotal(ids, stored, count?.[category]);
      }
    })
    .addCase(setContributionLiveDealersAction, (state, { contributions: { games, count } }) => {
      for (const [category, list] of Object.entries(games)) {
        const stored = state.livedealers[category];
        const ids = mergeIds(stored, list);
        state.livedealers[category] = ids;
        // The parser renames the category "livedealers" to "all", but not in `count`.
        state.livedealersCount[category] = getTotal(ids, stored, count?.[category] ?? count?.livedealers);
      }
    })
    .addCase(setContributionsStatus, (state, { status }) => {
      state.contributionStatus = status;
    })
    .addCase(setNextPageStatus, (state, { section, status }) => {
      state.nextPageStatus[section] = status;
    })
    .addCase(setContributionCasinoSearch, (state, { casino, searchWord }) => {
      // Not merged: for a later page, the saga has already put the earlier results in front and
      // corrected the count.
      state.casinoSearch = { all: getGamesGids(casino.games) };
      state.searchCount.casino = casino.count;
      // Stored together with the results, so the word changes only once they have arrived.
      state.searchWord = searchWord;
    })
    .addCase(setContributionLivedealersSearch, (state, { livedealers }) => {
      state.livedealersSearch = { all: getGamesGids(livedealers.games) };
      state.searchCount.livedealers = livedealers.count;
    })
    .addCase(setContributionSearchStatus, (state, { status }) => {
      state.searchStatus = status;
    })
    // Without a search word, the page ignores the results that stay in `livedealersSearch` and `searchCount`.
    .addCase(removeContributionSearch, (state) => {
      state.casinoSearch = {};
      state.searchWord = '';
    })
    .addCase(clearContributions, (state) => {
      // The totals stay, and each is overwritten when its list is next stored.
      Object.assign(state, { casinoSearch: {}, casino: {}, livedealers: {}, searchWord: '' });
    }),
);
