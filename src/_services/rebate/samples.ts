import type { RootState } from '@/app/state';
import { setRebateAvailableStatusAction } from './actions';

/** Test data: an example of each action that is applied again after a late response (`app/patches.test.ts`). */
export const patches = ({ rebate }: RootState) => [setRebateAvailableStatusAction(!rebate.available)];
