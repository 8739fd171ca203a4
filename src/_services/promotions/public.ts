import { useSelector } from 'react-redux';
import { EInitDataServices } from '@/core/init-data/enums';
import { getInitDataServicesSelector } from '@/core/init-data/selectors';

// A hook that the platform specifies and no screen uses yet.

/** Returns which sections of the player's promotions are enabled. */
export function usePromoEnabledServices() {
  const services = useSelector(getInitDataServicesSelector);
  const isEnabled = (service: EInitDataServices) => Boolean(services?.[service]);
  return {
    isGifts: isEnabled(EInitDataServices.GIFTS),
    isShop: isEnabled(EInitDataServices.SHOP),
    isBonusCode: isEnabled(EInitDataServices.BONUS_CODE),
    isAchievements: isEnabled(EInitDataServices.ACHIEVEMENTS),
    isVipStatuses: isEnabled(EInitDataServices.VIP),
    isFriendBonus: isEnabled(EInitDataServices.FRIEND_BONUS),
  };
}
