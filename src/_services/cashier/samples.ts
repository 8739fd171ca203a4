import type { RootState } from '@/app/state';
import { setCancelingCashierPayoutById } from './actions';
import type { Invoice } from './records';

/** Patches of this feature, for `app/patches.test.ts`. */
export const changes = ({ cashier }: RootState) => {
  const [payout] = cashier.cashierPayout as [Invoice];
  return [setCancelingCashierPayoutById(payout._id)];
};
