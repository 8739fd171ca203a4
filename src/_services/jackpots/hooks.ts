import { useSelector } from 'react-redux';
import { useFetch } from '@/core/queries/useFetch';
import { getJackpots } from './actions';
import { getJackpotsStatusSelector } from './selectors';

/** Has the jackpots loaded for a screen that shows them. Their amounts run on by themselves, unless one is won. */
export const useJackpotsGetData = () => useFetch(useSelector(getJackpotsStatusSelector), getJackpots());
