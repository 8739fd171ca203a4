import type { RootState } from '@/app/state';
import { getContestDetails, getContestsByGameSlugs, setContest, updateContestUserStatus } from './actions';
import type { Contest } from './types';

const contestSlug = 'ten-in-a-row';

/** Test data: loads that need certain arguments (`app/patches.test.ts`). */
export const loadActions = [getContestDetails(contestSlug), getContestsByGameSlugs(['neon-ronin'])];

/** Test data: an example of each action that is applied again after a late response (`app/patches.test.ts`). */
export const patches = ({ contests }: RootState) => [
  setContest({ ...(contests.contests[contestSlug] as Contest), participants: 7 }),
  updateContestUserStatus({ contestSlug, userStatus: { qualified: true }, exchangeRates: {} } as never),
];
