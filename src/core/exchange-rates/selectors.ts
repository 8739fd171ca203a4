import type { RootState } from '@/app/state';

export const getExchangeRates = (state: RootState) => state.systemExchangeRates;
