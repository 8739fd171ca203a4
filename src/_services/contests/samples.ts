import type { RootState } from '@/app/state';
import { getContestDetails, getContestsByGameSlugs, setContest, updateContestUserStatus } from './actions';
import type { Contest } from './types';

// Sample actions for `src/app/patches.test.ts`.

const contestSlug = 'ten-in-a-row';

/** Requests for records of the local server. */
export const loads = [getContestDetails(contestSlug), getContestsByGameSlugs(['neon-ronin'])];

/** One example of each patch (`definePatch`). */
export const changes = ({ contests }: RootState) => [
  setContest({ ...(contests.contests[contestSlug] as Contest), participants: 7 }),
  updateContestUserStatus({ contestSlug, userStatus: { qualified: true }, exchangeRates: {} } as never),
];
