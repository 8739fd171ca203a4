import type { RootState } from '@/app/state';
import { setRebateAvailableStatusAction } from './actions';

/** Patches of this feature, for `app/patches.test.ts`. */
export const changes = ({ rebate }: RootState) => [setRebateAvailableStatusAction(!rebate.available)];
