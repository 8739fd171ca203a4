import { useSelector } from 'react-redux';
import { EInitDataServices } from '@/core/init-data/enums';
import { getInitDataServicesSelector } from '@/core/init-data/selectors';

// Part of the public API that no screen uses yet.

/** Returns which sections of the player's promotions are enabled. */
export function usePromoEnabledServices() {
  const services = useSelector(getInitDataServicesSelector);
  const isOn = (service: EInitDataServices) => Boolean(services?.[service]);
  return {
    isGifts: isOn(EInitDataServices.GIFTS),
    isShop: isOn(EInitDataServices.SHOP),
    isBonusCode: isOn(EInitDataServices.BONUS_CODE),
    isAchievements: isOn(EInitDataServices.ACHIEVEMENTS),
    isVipStatuses: isOn(EInitDataServices.VIP),
    isFriendBonus: isOn(EInitDataServices.FRIEND_BONUS),
  };
}
