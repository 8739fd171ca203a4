import { View } from 'react-native';
import { Balance } from '@/_services/profile/balance/screens/Balance';
import { History } from '@/_services/profile/history/screens/History';
import { AccountInfo } from '@/_services/profile/info/screens/AccountInfo';
import { AccountMenu } from '@/_services/profile/menu/AccountMenu';
import { useAccountMenu } from '@/_services/profile/menu/hooks';
import { PrivacyPage } from '@/_services/profile/privacy/screens/PrivacyPage';
import { Security } from '@/_services/profile/security/screens/Security';
import { Verification } from '@/_services/profile/verification/screens/Verification';
import { VerificationSourceOfWealth } from '@/_services/profile/verification/screens/wealth/VerificationSourceOfWealth';
import { Limits } from '@/_services/responsible-gaming/screens/Limits';
import { EInitDataServices } from '@/core/init-data/enums';
import { Area, type AreaPage } from '@/core/routing/Area';
import { useLocation } from '@/core/routing/Router';

const pages: AreaPage[] = [
  { path: '/', redirect: '/account/profile/info' },
  { path: '/info/*', page: AccountInfo },
  { path: '/verification/*', page: Verification },
  { path: '/balance/*', page: Balance },
  { path: '/security/*', page: Security },
  { path: '/privacy/*', page: PrivacyPage },
  { path: '/source-of-wealth/*', page: VerificationSourceOfWealth },
  { path: '/history/*', page: History },
  { path: '/limits/*', gate: EInitDataServices.RESPONSIBLE_GAMING, page: Limits },
];

/** What the player can see and change of the account itself. */
export function ProfilePageRoutes() {
  const menu = useAccountMenu(useLocation().pathname);
  return (
    <View>
      <AccountMenu {...menu} />
      <Area pages={pages} />
    </View>
  );
}
