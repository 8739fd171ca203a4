import type { RootState } from '@/app/reducers';

/** All known records by slug. */
export const getLotteries = (state: RootState) => state.lotteries.lotteries;
