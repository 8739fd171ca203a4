/*
 * Shows the cashier's menu, with the pending payouts item only when that feature is enabled.
 */
import i18n from 'i18next';
import { useSelector } from 'react-redux';
import { AccountMenu } from '@/_services/profile/menu/AccountMenu';
import type { ProfileMenuItem } from '@/_services/profile/menu/types';
import { getInitDataFeaturesSelector } from '@/core/init-data/selectors';

const deposit: ProfileMenuItem = {
  to: '/account/cashier/deposit',
  // Titles are functions, so they are translated when the menu calls them. A plain string would be
  // fixed when the module loads, possibly before the translations are there.
  title: () => i18n.t('Cashier and calculator'),
  name: 'cashier-and-calculator',
};
const payouts: ProfileMenuItem = {
  to: '/account/cashier/payouts',
  title: () => i18n.t('Pending payout requests'),
  name: 'pending-payout-pass',
};
const history: ProfileMenuItem = {
  to: '/account/cashier/transactionshistory',
  title: () => i18n.t('Transactions history'),
  name: 'pending-payout-requests',
};

export function CashierMenu() {
  const { cashier } = useSelector(getInitDataFeaturesSelector);
  return <AccountMenu menuItems={cashier?.pendingPayouts ? [deposit, payouts, history] : [deposit, history]} />;
}
