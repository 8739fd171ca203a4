import { CashierPageRoutes } from '@/_services/cashier/screens/CashierPageRoutes';
import { useProfilePage } from '@/_services/profile/menu/hooks';
import { PromoPageRoutes } from '@/_services/promotions/screens/PromoPageRoutes';
import { useUserIsLogged } from '@/_services/user/hooks';
import { Area, type AreaPage } from '@/core/routing/Area';
import { RedirectNotLoggedUser } from '@/core/routing/RedirectNotLoggedUser';
import { ProfilePageRoutes } from './ProfilePageRoutes';

const pages: AreaPage[] = [
  { path: '/', redirect: '/account/profile/info' },
  { path: '/promo/*', page: PromoPageRoutes },
  { path: '/cashier/*', page: CashierPageRoutes },
  { path: '/profile/*', page: ProfilePageRoutes },
];

/** All pages under "/account", for players who are signed in. */
export function ProfilePage() {
  useProfilePage();
  return useUserIsLogged() ? <Area pages={pages} /> : <RedirectNotLoggedUser />;
}
