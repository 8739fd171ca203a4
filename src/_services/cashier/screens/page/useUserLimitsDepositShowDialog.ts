import { useEffect, useEffectEvent } from 'react';
import { useSelector } from 'react-redux';
import { useUser } from '@/_services/user/hooks';
import { EInitDataServices } from '@/core/init-data/enums';
import { getIsServiceEnabledSelector } from '@/core/init-data/selectors';
import { ECashierModalNames, useCashierModal } from '../../modals';

/** Opens the modal about deposit limits on every visit, until the player has confirmed it. */
export function useUserLimitsDepositShowDialog() {
  const user = useUser();
  const hasLimits = useSelector(getIsServiceEnabledSelector(EInitDataServices.RESPONSIBLE_GAMING));
  const show = useCashierModal(ECashierModalNames.cashierUserLimitsDepositConfirm);
  const showIfNeeded = useEffectEvent(() => {
    if (hasLimits && user && !user.deposit_limits_popup && !user.fill_required_fields?.length) show();
  });
  useEffect(() => showIfNeeded(), []);
}
