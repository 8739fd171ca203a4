import type { RootState } from '@/app/state';

export const getJackpotTotalSelector = (state: RootState) => state.jackpots.jackpotTotal;
export const getJackpotWidgetsSelector = (state: RootState) => state.jackpots.widgets;
/** Jackpots by id. A game's `jackpotID` refers to them. */
export const getJackpotsSelector = (state: RootState) => state.jackpots.jackpots;
/** Time at which the amounts were received, in ms. */
export const getJackpotsReceivedAt = (state: RootState) => state.jackpots.receivedAt;
export const getJackpotsStatusSelector = (state: RootState) => state.jackpots.requestStatus;
