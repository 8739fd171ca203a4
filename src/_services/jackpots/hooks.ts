import { useDispatch, useSelector } from 'react-redux';
import { useAsk } from '@/core/redux/useAsk';
import { getJackpots } from './actions';
import { getJackpotsStatusSelector } from './selectors';

/** Has the jackpots loaded for a screen that shows them. */
export function useJackpotsGetData() {
  const dispatch = useDispatch();
  return useAsk(useSelector(getJackpotsStatusSelector), () => dispatch(getJackpots()));
}
