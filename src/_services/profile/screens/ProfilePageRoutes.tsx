import { View } from 'react-native';
import { AccountMenu } from '@/_services/profile/menu/AccountMenu';
import { VerificationSourceOfWealth } from '@/_services/profile/verification/screens/wealth/VerificationSourceOfWealth';
import { Area, type AreaPage } from '@/core/routing/Area';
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
