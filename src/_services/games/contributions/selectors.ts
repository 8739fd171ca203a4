import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/app/state';
import { createGamesByCategorySelector, getCasinoGamesSelector, getLiveDealersGamesSelector } from '../selectors';

export const getContributionRequestStatus = (state: RootState) => state.contributions.contributionStatus;
export const getNextPageStatus = (state: RootState) => state.contributions.nextPageStatus;
export const getContributionSearchStatus = (state: RootState) => state.contributions.searchStatus;
export const getContributionSearchCount = (state: RootState) => state.contributions.searchCount;

// Factories of cached selectors. Call them once per component, with `useMemo`, so that the selectors keep their cache.

/** Has no cache, so it needs no `useMemo`. */
export const getContributionSearchWord = () => (state: RootState) => state.contributions.searchWord;

/** Loaded casino games by category, and their total numbers. */
export const getCasinoContributions = () =>
  createSelector(
    [
      createGamesByCategorySelector((state) => state.contributions.casino, getCasinoGamesSelector),
      (state: RootState) => state.contributions.casinoCount,
    ],
    (casinoGames, casinoCount) => ({ casinoGames, casinoCount }),
  );

export const getLiveDealersContributions = () =>
  createSelector(
    [
      createGamesByCategorySelector((state) => state.contributions.livedealers, getLiveDealersGamesSelector),
      (state: RootState) => state.contributions.livedealersCount,
    ],
    (livedealersGames, livedealersCount) => ({ livedealersGames, livedealersCount }),
  );

export const getCasinoSearchGames = () =>
  createGamesByCategorySelector((state) => state.contributions.casinoSearch, getCasinoGamesSelector);

export const getLivedealersSearchGames = () =>
  createGamesByCategorySelector((state) => state.contributions.livedealersSearch, getLiveDealersGamesSelector);
