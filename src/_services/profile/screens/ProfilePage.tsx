/*
 * Maps the paths under "/account" to the promotions, cashier and profile routes, and sends "/" on
 * to the personal info page. Players who aren't signed in get a redirect instead of these routes.
 */
import { CashierPageRoutes } from '@/_services/cashier/screens/CashierPageRoutes';
import { PromoPageRoutes } from '@/_services/promotions/screens/PromoPageRoutes';
import { useUserIsLogged } from '@/_services/user/hooks';
import { Area, type AreaPage } from '@/core/routing/Area';
import { RedirectNotLoggedUser } from '@/core/routing/RedirectNotLoggedUser';
import { ProfilePageRoutes } from './ProfilePageRoutes';
import { useProfilePage } from './useAccountMenu';

const pages: AreaPage[] = [
  { path: '/', redirect: '/account/profile/info' },
  { path: '/promo/*', page: PromoPageRoutes },
  { path: '/cashier/*', page: CashierPageRoutes },
  { path: '/profile/*', page: ProfilePageRoutes },
];

/** All pages under "/account", for players who are signed in. */
export function ProfilePage() {
  // Runs before the sign-in check, because React needs the same hooks in the same order on each
  // render.
  useProfilePage();
  return useUserIsLogged() ? <Area pages={pages} /> : <RedirectNotLoggedUser />;
}
