import type { RootState } from '@/app/reducers';

export const getRebateAvailableSelector = (state: RootState) => state.rebate.available;
