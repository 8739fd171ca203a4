import type { RootState } from '@/app/state';
import { setCancelingCashierPayoutById } from './actions';
import type { Invoice } from './records';

/** Test data: an example of each action that is applied again after a late response (`app/patches.test.ts`). */
export const patches = ({ cashier }: RootState) => {
  const [payout] = cashier.cashierPayout as [Invoice];
  return [setCancelingCashierPayoutById(payout._id)];
};
