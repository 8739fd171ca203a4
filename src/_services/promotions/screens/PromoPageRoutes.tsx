/*
 * Maps the paths of the promotions area to pages and hands that table to `Area`, with the account
 * menu above it. An entry either shows a page or redirects, and its `gate` names the service it
 * depends on. The entries for `/` choose where the area opens, and the last entry, which has
 * neither path nor gate, leads to the 404 page.
 */
import { View } from 'react-native';
import { BonusCodePage } from '@/_services/bonus-code/screens/BonusCodePage';
import { FriendBonusPage } from '@/_services/friend-bonus/screens/FriendBonusPage';
import { AchievementsPage } from '@/_services/game/achievements/screens/AchievementsPage';
import { ActiveBonusesPage } from '@/_services/gifts/active-bonuses/screens/ActiveBonusesPage';
import { PromotionsPage } from '@/_services/gifts/screens/PromotionsPage';
import { AccountMenu } from '@/_services/profile/menu/AccountMenu';
import { usePromoMenu } from '@/_services/promotions/menu';
import { ShopPage } from '@/_services/shop/screens/ShopPage';
import { MyPromotionsPage } from '@/_services/vip/screens/MyPromotionsPage';
import { EInitDataServices } from '@/core/init-data/enums';
import { Area, type AreaPage } from '@/core/routing/Area';

const { GIFTS, SHOP, BONUS_CODE, ACHIEVEMENTS, VIP, FRIEND_BONUS } = EInitDataServices;

/**
 * A `path` is relative to the area, while a `redirect` is the full route, so renaming a page means
 * changing both. The order of the `/` entries sets their priority: with VIP and SHOP on but GIFTS
 * off, the area opens at `/account/promo/my-promotions`.
 */
const pages: AreaPage[] = [
  { path: '/promotions', gate: GIFTS, page: PromotionsPage },
  { path: '/active-bonuses', gate: GIFTS, page: ActiveBonusesPage },
  { path: '/my-promotions', gate: VIP, page: MyPromotionsPage },
  { path: '/refer-a-friend', gate: FRIEND_BONUS, page: FriendBonusPage },
  { path: '/achievements', gate: ACHIEVEMENTS, page: AchievementsPage },
  { path: '/shop', gate: SHOP, page: ShopPage },
  { path: '/bonus-code', gate: BONUS_CODE, page: BonusCodePage },

  // The area opens with the first of these that is on.
  { path: '/', gate: GIFTS, redirect: '/account/promo/promotions' },
  { path: '/', gate: VIP, redirect: '/account/promo/my-promotions' },
  { path: '/', gate: SHOP, redirect: '/account/promo/shop' },
  { path: '/', gate: ACHIEVEMENTS, redirect: '/account/promo/achievements' },
  { path: '/', gate: BONUS_CODE, redirect: '/account/promo/bonus-code' },
  { path: '/', gate: FRIEND_BONUS, redirect: '/account/promo/refer-a-friend' },

  { redirect: '/page404' },
];

/** The player's promotions, each kind on a page of its own. */
export function PromoPageRoutes() {
  // `usePromoMenu` is a hook, so its call has to stay unconditional even though it sits inside the
  // JSX.
  return (
    <View>
      <AccountMenu {...usePromoMenu()} />
      <Area pages={pages} />
    </View>
  );
}
