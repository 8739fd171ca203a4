import type { RootState } from '@/app/reducers';

export const getBetsTotalSelect = (state: RootState) => state.sport.betsTotal;
