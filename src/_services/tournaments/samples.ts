import type { RootState } from '@/app/state';
import {
  getLeadBoardByTournamentSlug,
  getTournamentBySlug,
  getTournamentsByGamesSlugs,
  setLeadBoardByTournamentSlug,
  setTournaments,
  updateTournamentPrize,
  updateWSTournamentTrigger,
} from './actions';
import type { Tournament } from './types';

const today = new Date().toISOString().slice(0, 10);
const roundSlug = `midnight-race/${today}`;

/** Test data: loads that need certain arguments (`app/patches.test.ts`). */
export const loadActions = [
  getTournamentBySlug('midnight-race', today),
  getLeadBoardByTournamentSlug(roundSlug, 1, 'score'),
  getTournamentsByGamesSlugs(['neon-ronin']),
];

/** Test data: an example of each action that is applied again after a late response (`app/patches.test.ts`). */
export const patches = ({ tournaments }: RootState) => {
  const tournament = tournaments.tournaments[roundSlug] as Tournament;
  const { _id } = tournament;
  return [
    setTournaments([{ ...tournament, minBet: 7 }]),
    updateTournamentPrize(_id, { prizeFundAmount: 7, prizeFundReceivedAt: 7, bankPeriod: 0, bankAnimation: 0 }),
    updateWSTournamentTrigger({ tournament_id: _id, trigger: [{ newest: 7 }] as never }),
    setLeadBoardByTournamentSlug(roundSlug, { leaderboard: [{ nick: 'Newest' }] } as never, 'score'),
  ];
};
