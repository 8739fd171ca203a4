import { useSelector } from 'react-redux';
import { getUserStatusesAction } from '@/_services/user/actions';
import { useUserIsLogged } from '@/_services/user/hooks';
import { getUserStatusesStatusSelector, getUserStatusSelector } from '@/_services/user/selectors';
import { EInitDataServices } from '@/core/init-data/enums';
import { getIsServiceEnabledSelector } from '@/core/init-data/selectors';
import { useFetch } from '@/core/queries/useFetch';

/** Returns the player's VIP status and progress to the next one. */
export function usePerk() {
  const { status, target_amount, amount, currency } = useSelector(getUserStatusSelector) ?? {};
  const isLogged = useUserIsLogged();
  const isEnabled = useSelector(getIsServiceEnabledSelector(EInitDataServices.VIP));
  const request = useFetch(
    useSelector(getUserStatusesStatusSelector),
    isLogged && isEnabled ? getUserStatusesAction() : undefined,
  );
  return { status, targetAmount: target_amount, amount, currency, request };
}
