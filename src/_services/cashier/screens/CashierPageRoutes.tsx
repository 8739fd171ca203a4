import { View } from 'react-native';
import { Area, type AreaPage } from '@/core/routing/Area';
import { CashierMenu } from './CashierMenu';
import { Deposit } from './Deposit';
import { TransactionsHistory } from './history/TransactionsHistory';
import { Payouts } from './payouts/Payouts';

const pages: AreaPage[] = [
  { path: '/', redirect: '/account/cashier/deposit' },
  { path: '/deposit', page: Deposit },
  { path: '/payouts', page: Payouts },
  { path: '/transactionshistory', page: TransactionsHistory },
];

/** Where the player pays in and out, and sees what was paid. */
export function CashierPageRoutes() {
  return (
    <View>
      <CashierMenu />
      <Area pages={pages} />
    </View>
  );
}
