/*
 * Gives access to the game history slice.
 */
import type { RootState } from '@/app/state';

export const getHistoryGamesSelector = (state: RootState) => state.profileHistoryGames;
