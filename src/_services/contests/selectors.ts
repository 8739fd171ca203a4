/*
 * Reads contests and leaderboards from the contests slice. Selectors that take a slug are created
 * anew on each call, yet they return stored references, so an unchanged store causes no extra
 * renders. The ordered list builds a new array and is therefore memoised.
 */
import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/app/state';

/** All stored contests by slug, including those that aren't in the list of contests. */
export const getContests = (state: RootState) => state.contests.contests;
export const getContestBySlugSelect = (slug: string) => (state: RootState) => getContests(state)[slug];

export const getContestsSlugListRequestStatusSelector = (state: RootState) =>
  state.contests.contestsOrderedSlugs.requestStatus;

/**
 * Keeps the order of the slugs and skips those without a stored contest, since `flatMap` drops the
 * empty array: slugs a and b with just b stored give a list of one.
 */
export const getContestsOrderedListSelector = createSelector(
  [(state: RootState) => state.contests.contestsOrderedSlugs.items, getContests],
  (slugs, contests) => slugs.flatMap((slug) => contests[slug] ?? []),
);

export const getContestLeadBoard = (state: RootState) => state.contests.leaderboard;
export const getLeadBoardByContestSlugSelector = (slug: string) => (state: RootState) =>
  getContestLeadBoard(state)[slug]?.leaderboard;
export const getPaginationByContestSlugSelector = (slug: string) => (state: RootState) =>
  getContestLeadBoard(state)[slug]?.pagination;
