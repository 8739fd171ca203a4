import type { RootState } from '@/app/state';

// Selectors of the public API that no screen uses yet. They are separate to keep them out of the initial bundle.

export const getLotteryLeadBoard = (state: RootState) => state.lotteries.leaderboard;
export const getLeadBoardByLotterySlugSelector = (slug: string) => (state: RootState) =>
  getLotteryLeadBoard(state)[slug]?.leaderboard;
export const getPaginationByLotterySlugSelector = (slug: string) => (state: RootState) =>
  getLotteryLeadBoard(state)[slug]?.pagination;
