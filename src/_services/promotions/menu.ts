/*
 * Builds the menu of the player's promotions from a fixed table of entries, each paired with the
 * switch that must be on for it to appear. The switches are read from the init data in the store,
 * so the menu follows that data on each render. `usePromoMenu` filters the table in its written
 * order and adds the gifts counter to one entry on the way.
 */
import i18n from 'i18next';
import { useSelector } from 'react-redux';
import { useGiftsLabelCounter } from '@/_services/gifts/hooks';
import type { ProfileMenuItem } from '@/_services/profile/menu/types';
import { EInitDataServices } from '@/core/init-data/enums';
import { getInitDataServicesSelector } from '@/core/init-data/selectors';

const { GIFTS, SHOP, BONUS_CODE, ACHIEVEMENTS, VIP, FRIEND_BONUS } = EInitDataServices;

/** Which of the player's promotions the server has switched on. */
export function usePromoEnabledServices() {
  // Before the init data holds any services, the optional chaining gives undefined and all the
  // switches are false, so the menu is empty.
  const services = useSelector(getInitDataServicesSelector);
  return {
    isGifts: Boolean(services?.[GIFTS]),
    isShop: Boolean(services?.[SHOP]),
    isBonusCode: Boolean(services?.[BONUS_CODE]),
    isAchievements: Boolean(services?.[ACHIEVEMENTS]),
    isVipStatuses: Boolean(services?.[VIP]),
    isFriendBonus: Boolean(services?.[FRIEND_BONUS]),
  };
}

/**
 * Kept as a constant because `usePromoMenu` finds this entry by identity to attach the badge.
 */
const giftsMenu: ProfileMenuItem = {
  name: 'promo',
  title: () => i18n.t('Gifts'),
  to: '/account/promo/promotions',
};

/** Each entry with the switch that it needs. */
const promoMenu: [gate: keyof ReturnType<typeof usePromoEnabledServices>, item: ProfileMenuItem][] = [
  ['isGifts', giftsMenu],
  ['isGifts', { name: 'bonus-active', title: () => i18n.t('Active Bonuses'), to: '/account/promo/active-bonuses' }],
  [
    'isVipStatuses',
    { name: 'my-promotions', title: () => i18n.t('My Promotions'), to: '/account/promo/my-promotions' },
  ],
  ['isFriendBonus', { name: 'friend', title: () => i18n.t('Refer a friend'), to: '/account/promo/refer-a-friend' }],
  ['isShop', { name: 'promotions-shop', title: () => i18n.t('Shop'), to: '/account/promo/shop' }],
  [
    'isAchievements',
    { name: 'achievements-promotions', title: () => i18n.t('Achievements'), to: '/account/promo/achievements' },
  ],
  [
    'isBonusCode',
    { name: 'promotions-bonus-code', title: () => i18n.t('Bonus Codes'), to: '/account/promo/bonus-code' },
  ],
];

/** What `AccountMenu` draws above the player's promotions. */
export function usePromoMenu() {
  const badge = useGiftsLabelCounter();
  const enabled = usePromoEnabledServices();
  // The gifts entry is copied before it gets its badge, so the shared table stays unchanged
  // between renders.
  const menuItems = promoMenu
    .filter(([gate]) => enabled[gate])
    .map(([, item]) => (item === giftsMenu ? { ...item, badge } : item));
  return { menuItems };
}
