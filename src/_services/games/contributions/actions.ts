/*
 * Defines the Redux actions that connect the contribution page, its saga and its reducer. The page
 * dispatches the requests to load, search and clear; the saga answers them with the actions that
 * store games, counts and statuses. Full lists and search results have separate actions, because
 * the page keeps the full lists while it shows results.
 */
import { defineAction } from '@/core/redux/defineAction';
import type { ERequestStatus } from '@/core/redux/requestStatus';
import type { CasinoGame, EGameSections, LiveDealersGame } from '../types';
import type { Contributions, ContributionsRequest, FoundContributions } from './types';

/** A contribution is the share of a bet that counts towards wagering or rebate. It depends on the game. */
export enum EContributionActionTypes {
  /**
   * Each value must be unique, since reducers and sagas tell actions apart by their type.
   */
  GET_CONTRIBUTIONS = '@contributions/GET_CONTRIBUTIONS',
  UPDATE_CONTRIBUTIONS = '@contributions/UPDATE_CONTRIBUTIONS',
  SET_CONTRIBUTION_CASINO = '@contributions/SET_CONTRIBUTION_CASINO',
  SET_CONTRIBUTION_LIVEDEALERS = '@contributions/SET_CONTRIBUTION_LIVEDEALERS',
  SET_CONTRIBUTIONS_STATUS = '@contributions/SET_CONTRIBUTIONS_STATUS',
  SET_NEXT_PAGE_STATUS = '@contributions/SET_NEXT_PAGE_STATUS',
  GET_CONTRIBUTION_SEARCH = '@contributions/GET_CONTRIBUTION_SEARCH',
  SET_CONTRIBUTION_SEARCH = '@contributions/SET_CONTRIBUTION_SEARCH',
  SET_LIVEDEALERS_CONTRIBUTION_SEARCH = '@contributions/SET_LIVEDEALERS_CONTRIBUTION_SEARCH',
  UPDATE_CONTRIBUTION_SEARCH = '@contributions/UPDATE_CONTRIBUTION_SEARCH',
  SET_CONTRIBUTION_SEARCH_STATUS = '@contributions/SET_CONTRIBUTION_SEARCH_STATUS',
  REMOVE_CONTRIBUTION_SEARCH = '@contributions/REMOVE_CONTRIBUTION_SEARCH',
  CLEAR_CONTRIBUTIONS = '@contributions/CLEAR_CONTRIBUTIONS',
}

/** Loads the first page of both sections. */
export const getContributionsAction = defineAction(EContributionActionTypes.GET_CONTRIBUTIONS);

/** Loads a later page of one section. */
export const updateContributionsAction = defineAction(
  EContributionActionTypes.UPDATE_CONTRIBUTIONS,
  ({ section, category, offset }: ContributionsRequest) => ({ section, category, offset }),
);

/**
 * Adds a page to the stored casino games. The reducer merges by id, so the first page and later
 * ones use the same action.
 */
export const setContributionCasinoAction = defineAction(
  EContributionActionTypes.SET_CONTRIBUTION_CASINO,
  (contributions: Contributions<CasinoGame>) => ({ contributions }),
);

/**
 * Adds a page of live dealer games in the same way. The saga loads them with the category "all",
 * whatever category was requested.
 */
export const setContributionLiveDealersAction = defineAction(
  EContributionActionTypes.SET_CONTRIBUTION_LIVEDEALERS,
  (contributions: Contributions<LiveDealersGame>) => ({ contributions }),
);

/**
 * Status of the first load, which covers both sections together.
 */
export const setContributionsStatus = defineAction(
  EContributionActionTypes.SET_CONTRIBUTIONS_STATUS,
  (status: ERequestStatus) => ({ status }),
);

/**
 * Status of a later page, kept for each section. Full lists and search results share it.
 */
export const setNextPageStatus = defineAction(
  EContributionActionTypes.SET_NEXT_PAGE_STATUS,
  (section: EGameSections, status: ERequestStatus) => ({ section, status }),
);

/** Searches both sections: `section` has no effect. */
export const getContributionSearch = defineAction(
  EContributionActionTypes.GET_CONTRIBUTION_SEARCH,
  (dataForSearch: { value: string; section: EGameSections }) => ({ dataForSearch }),
);

/** Loads the next page of search results in one section. */
export const updateContributionSearch = defineAction(
  EContributionActionTypes.UPDATE_CONTRIBUTION_SEARCH,
  (section: EGameSections, offset: number) => ({ section, offset }),
);

/**
 * Status of a new search. Later pages of its results report through `setNextPageStatus` instead.
 */
export const setContributionSearchStatus = defineAction(
  EContributionActionTypes.SET_CONTRIBUTION_SEARCH_STATUS,
  (status: ERequestStatus) => ({ status }),
);

/** Stores the results for casino games, and the search word of both sections. */
export const setContributionCasinoSearch = defineAction(
  EContributionActionTypes.SET_CONTRIBUTION_SEARCH,
  (casino: FoundContributions<CasinoGame>, searchWord: string) => ({ casino, searchWord }),
);

/**
 * Replaces the stored live dealer results. For a later page, the saga therefore passes the earlier
 * results along with the new ones.
 */
export const setContributionLivedealersSearch = defineAction(
  EContributionActionTypes.SET_LIVEDEALERS_CONTRIBUTION_SEARCH,
  (livedealers: FoundContributions<LiveDealersGame>) => ({ livedealers }),
);

/**
 * Dispatched by the saga when the search word is empty. Resetting the word makes the page return
 * to the full lists.
 */
export const removeContributionSearch = defineAction(EContributionActionTypes.REMOVE_CONTRIBUTION_SEARCH);

/**
 * Empties the lists and also cancels running loads, so that a late response can't fill them again.
 */
export const clearContributions = defineAction(EContributionActionTypes.CLEAR_CONTRIBUTIONS);
