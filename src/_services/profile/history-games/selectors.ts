import type { RootState } from '@/app/reducers';

export const getHistoryGamesSelector = (state: RootState) => state.profileHistoryGames;
