/*
 * Shows the promotions part of the account: a menu above the page that matches the path. The table
 * `pages` is the source of the menu, the routes and the redirects from the root path, and the gate
 * of an entry ties all three to a service. The order of the table is the order of the menu and,
 * with one exception, the order in which the root path looks for a page.
 */
import i18n from 'i18next';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { BonusCodePage } from '@/_services/bonus-code/screens/BonusCodePage';
import { FriendBonusPage } from '@/_services/friend-bonus/screens/FriendBonusPage';
import { AchievementsPage } from '@/_services/game/achievements/screens/AchievementsPage';
import { ActiveBonusesPage } from '@/_services/gifts/active-bonuses/screens/ActiveBonusesPage';
import { useGiftsLabelCounter } from '@/_services/gifts/firstBundle';
import { PromotionsPage } from '@/_services/gifts/screens/PromotionsPage';
import { AccountMenu } from '@/_services/profile/menu/AccountMenu';
import { toMenu } from '@/_services/profile/menu/menu';
import type { MenuPage } from '@/_services/profile/menu/types';
import { ShopPage } from '@/_services/shop/screens/ShopPage';
import { MyPromotionsPage } from '@/_services/vip/screens/MyPromotionsPage';
import { EInitDataServices } from '@/core/init-data/enums';
import { getInitDataServicesSelector } from '@/core/init-data/selectors';
import { Area, type AreaPage } from '@/core/routing/Area';

const { GIFTS, SHOP, BONUS_CODE, ACHIEVEMENTS, VIP, FRIEND_BONUS } = EInitDataServices;

/** Pages of the promotions area, in menu order. */
const pages: MenuPage[] = [
  { path: '/promotions', gate: GIFTS, page: PromotionsPage, icon: 'promo', title: () => i18n.t('Gifts') },
  {
    path: '/active-bonuses',
    gate: GIFTS,
    page: ActiveBonusesPage,
    icon: 'bonus-active',
    title: () => i18n.t('Active Bonuses'),
  },
  {
    path: '/my-promotions',
    gate: VIP,
    page: MyPromotionsPage,
    icon: 'my-promotions',
    title: () => i18n.t('My Promotions'),
  },
  {
    path: '/refer-a-friend',
    gate: FRIEND_BONUS,
    page: FriendBonusPage,
    icon: 'friend',
    title: () => i18n.t('Refer a friend'),
  },
  { path: '/shop', gate: SHOP, page: ShopPage, icon: 'promotions-shop', title: () => i18n.t('Shop') },
  {
    path: '/achievements',
    gate: ACHIEVEMENTS,
    page: AchievementsPage,
    icon: 'achievements-promotions',
    title: () => i18n.t('Achievements'),
  },
  {
    path: '/bonus-code',
    gate: BONUS_CODE,
    page: BonusCodePage,
    icon: 'promotions-bonus-code',
    title: () => i18n.t('Bonus Codes'),
  },
];

const AREA = '/account/promo';
/**
 * Has to equal the `to` of the gifts item in the menu, by which `usePromoMenu` finds the item for
 * the badge.
 */
const GIFTS_PAGE = `${AREA}/promotions`;

/**
 * One redirect per page, all from the root path and each with the gate of its page. The targets
 * are full paths, such as `/account/promo/shop`.
 */
const redirects = pages.map(({ path, gate }) => ({ path: '/', gate, redirect: AREA + path }));

/**
 * The order matters, since the first enabled match wins. With only `SHOP` and `FRIEND_BONUS`
 * enabled, the root path leads to the shop, and with neither of them nor another service to the
 * 404 page. The last entry has no path or gate and also catches the pages of disabled services, so
 * it must stay at the end.
 */
const routes: AreaPage[] = [
  ...pages.map(({ path, gate, page }) => ({ path: `${path}/*`, gate, page })),
  // The root path redirects to the first enabled page, and to "Refer a friend" only if no other is enabled.
  ...redirects.filter(({ gate }) => gate !== FRIEND_BONUS),
  ...redirects.filter(({ gate }) => gate === FRIEND_BONUS),
  { redirect: '/page404' },
];

/** Promotions area, with a page for each kind of promotion. */
export function PromoPageRoutes() {
  return (
    <View>
      <AccountMenu {...usePromoMenu()} />
      <Area pages={routes} />
    </View>
  );
}

function usePromoMenu() {
  const services = useSelector(getInitDataServicesSelector);
  const giftCount = useGiftsLabelCounter();
  const menuItems = toMenu(AREA, pages, services);
  // Adds the badge to a copy of the item, and leaves the others as they are. If gifts are
  // disabled, no item matches and the count isn't shown.
  return { menuItems: menuItems.map((item) => (item.to === GIFTS_PAGE ? { ...item, badge: giftCount } : item)) };
}
