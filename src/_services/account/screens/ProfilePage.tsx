import { ProfilePageRoutes } from '@/_services/profile/screens/ProfilePageRoutes';
import { useProfilePage } from '@/_services/profile/screens/useAccountMenu';
import { useUserField, useUserIsLogged } from '@/_services/user/hooks';
import { Area, type AreaPage } from '@/core/routing/Area';
import { RedirectNotLoggedUser } from '@/core/routing/RedirectNotLoggedUser';
import { CashierPageRoutes } from './CashierPageRoutes';
import { PromoPageRoutes } from './PromoPageRoutes';

const pages: AreaPage[] = [
  { path: '/', redirect: '/account/profile/info' },
  { path: '/promo/*', page: PromoPageRoutes },
  { path: '/cashier/*', page: CashierPageRoutes },
  { path: '/profile/*', page: ProfilePageRoutes },
];

/** All pages under "/account", for players who are signed in. */
export function ProfilePage() {
  useProfilePage();
  const playerId = useUserField('_id');
  // The key clears typed values after a change of player. A change of language keeps them, and a payment at a bank.
  return useUserIsLogged() ? <Area key={playerId} pages={pages} /> : <RedirectNotLoggedUser />;
}
