import { useDispatch, useSelector } from 'react-redux';
import { useUserIsLogged } from '@/_services/user/hooks';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { useAsk } from '@/core/redux/useAsk';
import { getGiftsAction } from './actions';
import { getGiftsLabelsCounter, getGiftsRequestStatusSelector } from './selectors';

/** How many gifts wait for the player. Asks for them when nobody has. */
export function useGiftsLabelCounter() {
  const dispatch = useDispatch();
  const isLogged = useUserIsLogged();
  const status = useSelector(getGiftsRequestStatusSelector);
  // Nobody asks for a visitor's gifts.
  useAsk(isLogged ? status : ERequestStatus.PENDING, () => dispatch(getGiftsAction()));
  return useSelector(getGiftsLabelsCounter);
}
