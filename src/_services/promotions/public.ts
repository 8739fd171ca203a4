import { useSelector } from 'react-redux';
import { EInitDataServices } from '@/core/init-data/enums';
import { getInitDataServicesSelector } from '@/core/init-data/selectors';

// What the platform names and no screen uses yet.

/** Which pages the player's promotions have. The area's own table names their services itself. */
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
