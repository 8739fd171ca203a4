import type { RootState } from '@/app/reducers';

/** All known records by slug. */
export const getTournaments = (state: RootState) => state.tournaments.tournaments;
