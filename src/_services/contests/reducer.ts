/*
 * Keeps contests by slug, the order of the contests list, and leaderboards by slug. Contests from
 * the list, a details page or a game all go into the same map, so there is one copy of each, and
 * the list itself holds just slugs and a request status. A realtime update replaces the player's
 * status inside the stored contest.
 */
import { createReducer } from '@reduxjs/toolkit';
import { ERequestStatus } from '@/core/redux/requestStatus';
import {
  getContestsList,
  setContest,
  setContests,
  setContestsByGameSlugs,
  setContestsList,
  setLeadBoardByContestSlug,
  updateContestUserStatus,
} from './actions';
import { parseContestUserStatus } from './parsers';
import type { Contest, ContestsState } from './types';

const initialState: ContestsState = {
  contests: {},
  contestsOrderedSlugs: { items: [], requestStatus: ERequestStatus.INIT },
  leaderboard: {},
};

export const contestDetails = createReducer(initialState, (builder) =>
  builder
    .addCase(getContestsList, (state) => {
      // The slugs aren't cleared, so the previous list stays available while the new one loads.
      state.contestsOrderedSlugs.requestStatus = ERequestStatus.PENDING;
    })
    .addCase(setContestsList, (state, { contests }) => {
      // Replaces the order as a whole. Contests that are missing from the new list stay in the
      // map.
      state.contestsOrderedSlugs = {
        items: contests.map(({ slug }) => slug),
        requestStatus: ERequestStatus.FULFILLED,
      };
      storeContests(state, contests);
    })
    .addCase(setContests, (state, { contests }) => storeContests(state, contests))
    .addCase(setContest, (state, { contest }) => storeContests(state, [contest]))
    .addCase(setContestsByGameSlugs, (state, { contests }) => storeContests(state, Object.values(contests).flat()))
    .addCase(updateContestUserStatus, (state, { contestSlug, userStatus, gameCurrency, exchangeRates }) => {
      const contest = state.contests[contestSlug];
      // A status alone can't make up a contest, so an update for one that isn't loaded is dropped.
      if (!contest) return;
      // Read before the status is replaced. Both are 0 if the player had no status.
      const { current_bets_sum = 0, target_bets_sum = 0 } = contest.userStatus ?? {};
      const status = parseContestUserStatus(userStatus, gameCurrency, exchangeRates);
      // The new sums are NaN if an exchange rate is missing. Then the previous ones stay.
      const isConverted = Number.isFinite(status.current_bets_sum + status.target_bets_sum);
      // Just the sums fall back. `qualified` and `is_winner` are taken from the update in either
      // case.
      contest.userStatus = isConverted ? status : { ...status, current_bets_sum, target_bets_sum };
    })
    .addCase(setLeadBoardByContestSlug, (state, { slug, leaderboard }) => {
      // Holds one page per contest, the last that was stored.
      state.leaderboard[slug] = leaderboard;
    }),
);

/**
 * Replaces a stored contest completely, its `userStatus` included. If a slug occurs twice, the
 * last one stays. It changes `state` directly, so it must be called with the draft of a reducer
 * case.
 */
function storeContests(state: ContestsState, contests: Contest[]) {
  for (const contest of contests) state.contests[contest.slug] = contest;
}
