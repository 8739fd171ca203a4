import type { RootState } from '@/app/state';
import { setSubscriptionSettings } from './actions';

/** One example of each patch (action with `reapplyAfterOlderResponses`), for `app/patches.test.ts`. */
export const patches = ({ profilePrivacy }: RootState) => [
  setSubscriptionSettings({ ...profilePrivacy, anonymity: 'newest' } as never),
];
