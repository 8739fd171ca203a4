import type { RootState } from '@/app/state';
import { setRebateAvailableStatusAction } from './actions';

/** One example of each patch (action with `reapplyAfterOlderResponses`), for `app/patches.test.ts`. */
export const patches = ({ rebate }: RootState) => [setRebateAvailableStatusAction(!rebate.available)];
