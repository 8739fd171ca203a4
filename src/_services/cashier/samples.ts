import type { RootState } from '@/app/state';
import { setCancelingCashierPayoutById } from './actions';
import type { Invoice } from './records';

/** One example of each patch (action with `reapplyAfterOlderResponses`), for `app/patches.test.ts`. */
export const patches = ({ cashier }: RootState) => {
  const [payout] = cashier.cashierPayout as [Invoice];
  return [setCancelingCashierPayoutById(payout._id)];
};
