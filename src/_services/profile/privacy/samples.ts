import type { RootState } from '@/app/state';
import { setSubscriptionSettings } from './actions';

export const changes = ({ profilePrivacy }: RootState) => [
  setSubscriptionSettings({ ...profilePrivacy, anonymity: 'newest' } as never),
];
