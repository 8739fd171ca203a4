import type { RootState } from '@/app/state';

// Part of the platform's API. No screen uses them yet, so they stay out of the initial bundle.

export const getLotteryLeadBoard = (state: RootState) => state.lotteries.leaderboard;
export const getLeadBoardByLotterySlugSelector = (slug: string) => (state: RootState) =>
  getLotteryLeadBoard(state)[slug]?.leaderboard;
export const getPaginationByLotterySlugSelector = (slug: string) => (state: RootState) =>
  getLotteryLeadBoard(state)[slug]?.pagination;
