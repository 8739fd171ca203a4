import type { RootState } from '@/app/reducers';

export const getExchangeRates = (state: RootState) => state.systemExchangeRates;
