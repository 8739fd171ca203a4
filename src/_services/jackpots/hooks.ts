import { useSelector } from 'react-redux';
import { useAskAnew } from '@/core/questions/useAsk';
import { getJackpots } from './actions';
import { getJackpotsStatusSelector } from './selectors';

/** Has the jackpots loaded for a screen that shows them. Their amounts run on by themselves, unless one is won. */
export const useJackpotsGetData = () => useAskAnew(useSelector(getJackpotsStatusSelector), getJackpots());
