import { useSelector } from 'react-redux';
import { useFetch } from '@/core/queries/useFetch';
import { getJackpots } from './actions';
import { getJackpotsStatusSelector } from './selectors';

/** Loads the jackpots. Their amounts then grow without further requests. */
export const useJackpotsGetData = () => useFetch(useSelector(getJackpotsStatusSelector), getJackpots());
