import { useSelector } from 'react-redux';
import { useAsk } from '@/core/questions/useAsk';
import { getJackpots } from './actions';
import { getJackpotsStatusSelector } from './selectors';

/** Has the jackpots loaded for a screen that shows them. Their amounts run on by themselves. */
export const useJackpotsGetData = () => useAsk(useSelector(getJackpotsStatusSelector), getJackpots());
