/*
 * Shows the account menu above the current profile page. The routes are derived from
 * `profilePages`, so a page added there gets both its route and its menu item.
 */
import { View } from 'react-native';
import { Area, type AreaPage } from '@/core/routing/Area';
import { AccountMenu } from '../menu/AccountMenu';
import { VerificationSourceOfWealth } from '../verification/screens/wealth/VerificationSourceOfWealth';
import { profilePages } from './pages';
import { useAccountMenu } from './useAccountMenu';

const routes: AreaPage[] = [
  { path: '/', redirect: '/account/profile/info' },
  ...profilePages.map(({ path, gate, page }) => ({ path: `${path}/*`, gate, page })),
  { path: '/source-of-wealth/*', page: VerificationSourceOfWealth },
];

export function ProfilePageRoutes() {
  return (
    <View>
      <AccountMenu {...useAccountMenu()} />
      <Area pages={routes} />
    </View>
  );
}
