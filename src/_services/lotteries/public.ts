import type { RootState } from '@/app/state';

// Selectors that the platform specifies and no screen uses yet. The separate file keeps them out of the first bundle.

export const getLotteryLeadBoard = (state: RootState) => state.lotteries.leaderboard;
export const getLeadBoardByLotterySlugSelector = (slug: string) => (state: RootState) =>
  getLotteryLeadBoard(state)[slug]?.leaderboard;
export const getPaginationByLotterySlugSelector = (slug: string) => (state: RootState) =>
  getLotteryLeadBoard(state)[slug]?.pagination;
