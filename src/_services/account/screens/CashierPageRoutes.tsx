/*
 * Shows the cashier part of the account: a menu above the page that matches the path. One table,
 * `pages`, feeds both, so a new entry gets its menu item and its route together. The root path of
 * the area redirects to the deposit page.
 */
import i18n from 'i18next';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { Deposit } from '@/_services/cashier/screens/Deposit';
import { TransactionsHistory } from '@/_services/cashier/screens/history/TransactionsHistory';
import { OnboardingCashier } from '@/_services/cashier/screens/onboarding/OnboardingCashier';
import { Payouts } from '@/_services/cashier/screens/payouts/Payouts';
import { AccountMenu } from '@/_services/profile/menu/AccountMenu';
import { toMenu } from '@/_services/profile/menu/menu';
import type { MenuPage } from '@/_services/profile/menu/types';
import { getInitDataFeaturesSelector } from '@/core/init-data/selectors';
import { Area, type AreaPage } from '@/core/routing/Area';

const pages: MenuPage[] = [
  {
    path: '/deposit',
    page: DepositPage,
    icon: 'cashier-and-calculator',
    // A function, so that the text is looked up when it is needed, in the language of that moment,
    // and not once when the module loads.
    title: () => i18n.t('Cashier and calculator'),
  },
  { path: '/payouts', page: Payouts, icon: 'pending-payout-pass', title: () => i18n.t('Pending payout requests') },
  {
    path: '/transactionshistory',
    page: TransactionsHistory,
    // Despite its name, this icon is a receipt.
    icon: 'pending-payout-requests',
    title: () => i18n.t('Transactions history'),
  },
];

const AREA = '/account/cashier';

const routes: AreaPage[] = [
  { path: '/', redirect: `${AREA}/deposit` },
  ...pages.map(({ path, page }) => ({ path: `${path}/*`, page })),
];

/**
 * Has to stay a function declaration, since `pages` uses it further up while the module loads.
 */
function DepositPage() {
  return (
    <>
      <Deposit />
      <OnboardingCashier />
    </>
  );
}

export function CashierPageRoutes() {
  const { cashier } = useSelector(getInitDataFeaturesSelector);
  // Only the menu item is hidden, since the deposit page links to the page.
  const menuPages = pages.filter(({ page }) => page !== Payouts || cashier.pendingPayouts);
  return (
    <View>
      <AccountMenu menuItems={toMenu(AREA, menuPages)} />
      <Area pages={routes} />
    </View>
  );
}
