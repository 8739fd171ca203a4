import type { RootState } from '@/app/state';
import { getContestDetails, getContestsByGameSlugs, setContest, updateContestUserStatus } from './actions';
import type { Contest } from './types';

const contestSlug = 'ten-in-a-row';

/** Loads that need certain arguments, for `app/patches.test.ts`. */
export const loadActions = [getContestDetails(contestSlug), getContestsByGameSlugs(['neon-ronin'])];

/** One example of each patch (action with `reapplyAfterOlderResponses`), for `app/patches.test.ts`. */
export const patches = ({ contests }: RootState) => [
  setContest({ ...(contests.contests[contestSlug] as Contest), participants: 7 }),
  updateContestUserStatus({ contestSlug, userStatus: { qualified: true }, exchangeRates: {} } as never),
];
