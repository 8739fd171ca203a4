import i18n from 'i18next';
import { useSelector } from 'react-redux';
import { useGiftsLabelCounter } from '@/_services/gifts/hooks';
import type { ProfileMenuItem } from '@/_services/profile/menu/types';
import { EInitDataServices } from '@/core/init-data/enums';
import { getInitDataServicesSelector } from '@/core/init-data/selectors';

const { GIFTS, SHOP, BONUS_CODE, ACHIEVEMENTS, VIP, FRIEND_BONUS } = EInitDataServices;

const giftsMenu: ProfileMenuItem = {
  name: 'promo',
  title: () => i18n.t('Gifts'),
  to: '/account/promo/promotions',
};

/** Each entry with the service that it needs. */
const promoMenu: [gate: EInitDataServices, item: ProfileMenuItem][] = [
  [GIFTS, giftsMenu],
  [GIFTS, { name: 'bonus-active', title: () => i18n.t('Active Bonuses'), to: '/account/promo/active-bonuses' }],
  [VIP, { name: 'my-promotions', title: () => i18n.t('My Promotions'), to: '/account/promo/my-promotions' }],
  [FRIEND_BONUS, { name: 'friend', title: () => i18n.t('Refer a friend'), to: '/account/promo/refer-a-friend' }],
  [SHOP, { name: 'promotions-shop', title: () => i18n.t('Shop'), to: '/account/promo/shop' }],
  [
    ACHIEVEMENTS,
    { name: 'achievements-promotions', title: () => i18n.t('Achievements'), to: '/account/promo/achievements' },
  ],
  [BONUS_CODE, { name: 'promotions-bonus-code', title: () => i18n.t('Bonus Codes'), to: '/account/promo/bonus-code' }],
];

/** What `AccountMenu` draws above the player's promotions. */
export function usePromoMenu() {
  const badge = useGiftsLabelCounter();
  const services = useSelector(getInitDataServicesSelector);
  const menuItems = promoMenu
    .filter(([gate]) => services?.[gate])
    .map(([, item]) => (item === giftsMenu ? { ...item, badge } : item));
  return { menuItems };
}
