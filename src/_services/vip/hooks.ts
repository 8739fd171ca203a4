import { useDispatch, useSelector } from 'react-redux';
import { getUserStatusesAction } from '@/_services/user/actions';
import { useUserIsLogged } from '@/_services/user/hooks';
import { getUserStatusesStatusSelector, getUserStatusSelector } from '@/_services/user/selectors';
import { EInitDataServices } from '@/core/init-data/enums';
import { getIsServiceEnabledSelector } from '@/core/init-data/selectors';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { useAsk } from '@/core/redux/useAsk';

/** Where the player stands in the VIP programme; who uses it first asks. */
export function usePerk() {
  const dispatch = useDispatch();
  const { status, target_amount, amount } = useSelector(getUserStatusSelector) ?? {};
  const requestStatus = useSelector(getUserStatusesStatusSelector);
  const isLogged = useUserIsLogged();
  const isOn = useSelector(getIsServiceEnabledSelector(EInitDataServices.VIP));
  const request = useAsk(isLogged && isOn ? requestStatus : ERequestStatus.FULFILLED, () =>
    dispatch(getUserStatusesAction()),
  );
  return { status, targetAmount: target_amount, amount, request };
}
