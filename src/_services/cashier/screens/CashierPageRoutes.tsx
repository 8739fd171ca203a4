/*
 * Lays out the cashier section: the menu stays on top while the area below it switches pages by
 * path, starting with the deposit page.
 */
import { View } from 'react-native';
import { Area, type AreaPage } from '@/core/routing/Area';
import { PortalMobileCardBonus } from './bonuses/MobileCardBonus';
import { CashierMenu } from './CashierMenu';
import { Deposit } from './Deposit';
import { OnboardingCashier } from './guide/OnboardingCashier';
import { TransactionsHistory } from './history/TransactionsHistory';
import { Payouts } from './payouts/Payouts';

/**
 * `DepositPage` can be used before its definition because function declarations are hoisted. As a
 * `const`, it would throw when the module loads.
 */
const pages: AreaPage[] = [
  { path: '/', redirect: '/account/cashier/deposit' },
  { path: '/deposit/*', page: DepositPage },
  { path: '/payouts/*', page: Payouts },
  { path: '/transactionshistory/*', page: TransactionsHistory },
];

function DepositPage() {
  return (
    <>
      <Deposit />
      <OnboardingCashier />
      <PortalMobileCardBonus />
    </>
  );
}

/** Where the player pays in and out, and sees what was paid. */
export function CashierPageRoutes() {
  return (
    <View>
      <CashierMenu />
      <Area pages={pages} />
    </View>
  );
}
