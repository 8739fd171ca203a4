import type { RootState } from '@/app/state';

// What the platform names and no screen uses yet. The first page loads the other selectors, so these stand apart.

export const getLotteryLeadBoard = (state: RootState) => state.lotteries.leaderboard;
export const getLeadBoardByLotterySlugSelector = (slug: string) => (state: RootState) =>
  getLotteryLeadBoard(state)[slug]?.leaderboard;
export const getPaginationByLotterySlugSelector = (slug: string) => (state: RootState) =>
  getLotteryLeadBoard(state)[slug]?.pagination;
