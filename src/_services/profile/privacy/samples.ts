import type { RootState } from '@/app/state';
import { setSubscriptionSettings } from './actions';

/** Test data: an example of each action that is applied again after a late response (`app/patches.test.ts`). */
export const patches = ({ profilePrivacy }: RootState) => [
  setSubscriptionSettings({ ...profilePrivacy, anonymity: 'newest' } as never),
];
