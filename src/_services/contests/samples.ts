import type { RootState } from '@/app/state';
import { getContestDetails, getContestsByGameSlugs, setContest, updateContestUserStatus } from './actions';
import type { Contest } from './types';

// Sample actions for the tests in src/app.

const contestSlug = 'ten-in-a-row';

export const loads = [getContestDetails(contestSlug), getContestsByGameSlugs(['neon-ronin'])];

export const changes = ({ contests }: RootState) => [
  setContest({ ...(contests.contests[contestSlug] as Contest), participants: 7 }),
  updateContestUserStatus({ contestSlug, userStatus: { qualified: true }, exchangeRates: {} } as never),
];
