import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/app/state';

/** All loaded lottery rounds by slug, including previous ones. */
export const getLotteries = (state: RootState) => state.lotteries.lotteries;
export const getLotteryBySlugSelect = (slug: string) => (state: RootState) => getLotteries(state)[slug];

export const getLotteriesSlugListRequestStatusSelector = (state: RootState) =>
  state.lotteries.lotteriesOrderedSlugs.requestStatus;

export const getLotteriesOrderedListSelector = createSelector(
  [(state: RootState) => state.lotteries.lotteriesOrderedSlugs.items, getLotteries],
  (slugs, lotteries) => slugs.flatMap((slug) => lotteries[slug] ?? []),
);

export const getLotteryTicketsSelect = (state: RootState) => state.lotteries.lotteryTickets;
export const getLotteryTicketBySlugSelect = (slug: string) => (state: RootState) =>
  getLotteryTicketsSelect(state)[slug];

export const getLotteryLeadBoard = (state: RootState) => state.lotteries.leaderboard;
/** @public Not used yet. */
export const getLeadBoardByLotterySlugSelector = (slug: string) => (state: RootState) =>
  getLotteryLeadBoard(state)[slug]?.leaderboard;
/** @public Not used yet. */
export const getPaginationByLotterySlugSelector = (slug: string) => (state: RootState) =>
  getLotteryLeadBoard(state)[slug]?.pagination;
