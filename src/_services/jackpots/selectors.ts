import type { RootState } from '@/app/state';

export const getJackpotTotalSelector = (state: RootState) => state.jackpots.jackpotTotal;
export const getJackpotWidgetsSelector = (state: RootState) => state.jackpots.widgets;
/** The running jackpots by id, which is what a game's `jackpotID` names. */
export const getJackpotsSelector = (state: RootState) => state.jackpots.jackpots;
/** All running jackpots count from when the amounts arrived. */
export const getJackpotsSince = (state: RootState) => state.jackpots.since;
export const getJackpotsStatusSelector = (state: RootState) => state.jackpots.requestStatus;
