import { createReducer } from '@reduxjs/toolkit';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { setContests } from './actions';
import type { ContestsState } from './types';

const initialState: ContestsState = {
  contests: {},
  contestsOrderedSlugs: { items: [], requestStatus: ERequestStatus.INIT },
  leaderboard: {},
};

export const contestsReducer = createReducer(initialState, (builder) =>
  builder.addCase(setContests, (state, { contests }) => {
    for (const contest of contests) state.contests[contest.slug] = contest;
  }),
);
