import type { RootState } from '@/app/reducers';

/** All known records by slug. */
export const getContests = (state: RootState) => state.contests.contests;
