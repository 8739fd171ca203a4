import { setUserLogout } from '@/core/session/actions';
import { startSlices } from '@/testing/startSlices';
import {
  getLeadBoardByTournamentSlug as fetchBoard,
  getTournamentsByGamesSlugs,
  getTournamentsList,
  setTournaments,
  setTournamentsByGamesSlugs,
  updateWSTournamentLeaderboard,
} from './actions';
import type { TournamentLeaderboardEntry } from './records';
import { tournamentDetails } from './reducer';
import { tournamentsSaga } from './sagas';
import { getLeadBoardByTournamentSlug, getTournamentsOrderedListSelector } from './selectors';
import type { Tournament } from './types';

const start = () => startSlices({ tournaments: tournamentDetails }, tournamentsSaga);

const rowsOf = (...nicks: string[]) => nicks.map((nick) => ({ nick })) as TournamentLeaderboardEntry[];
const race = { _id: 'id', slug: 'race/1' } as Tournament;

it('ignores the late response of a page that is no longer selected', async () => {
  const { dispatch, state, takeCalls } = start();
  for (const [page, type] of [
    [2, 'score'],
    [3, 'score'],
    [1, 'best_win'],
  ] as const) {
    dispatch(fetchBoard('race/1', page, type));
  }
  const [older, newer, other] = takeCalls();
  await newer?.answer({ leaderboard: rowsOf('third page') });
  await older?.answer({ leaderboard: rowsOf('second page') });
  await other?.answer({ leaderboard: rowsOf('winner') });

  expect(getLeadBoardByTournamentSlug('race/1')(state())).toEqual(rowsOf('third page'));
  expect(getLeadBoardByTournamentSlug('race/1', 'best_win')(state())).toEqual(rowsOf('winner'));
});

it('drops a response that arrives after sign-out', async () => {
  const { dispatch, state, takeCalls } = start();
  dispatch(getTournamentsList());
  dispatch(setUserLogout());
  await takeCalls()[0]?.answer([{ slug: 'race/1' }]);
  expect(getTournamentsOrderedListSelector(state())).toEqual([]);
});

it('applies live updates to the leaderboard of a game, but not to a paginated one', async () => {
  const { dispatch, state, takeCalls } = start();
  const nicks = () => getLeadBoardByTournamentSlug('race/1')(state())?.map(({ nick }) => nick);
  const push = (nick: string) =>
    dispatch(updateWSTournamentLeaderboard({ tournament_round_id: 'id', leaderboard: rowsOf(nick) }));

  push('of no known round');
  expect(nicks()).toBeUndefined();

  dispatch(setTournaments([race]));
  dispatch(fetchBoard('race/1', undefined, 'score'));
  await takeCalls()[0]?.answer({ leaderboard: rowsOf('read'), pagination: { page: 1, total_pages: 9 } });
  push('pushed');
  expect(nicks()).toEqual(['read']);

  dispatch(setTournamentsByGamesSlugs(['neon'], { neon: [{ tournament: race, leaderboard: rowsOf('played') }] }));
  push('pushed &amp; shown');
  expect(nicks()).toEqual(['pushed & shown']);
});

it('drops a leaderboard page that arrives after a game was opened', async () => {
  const { dispatch, state, takeCalls } = start();
  dispatch(fetchBoard('race/1', 4, 'score'));
  const [late] = takeCalls();
  dispatch(getTournamentsByGamesSlugs(['neon']));
  await late?.answer({ leaderboard: rowsOf('fourth page'), pagination: { page: 4, total_pages: 9 } });
  expect(getLeadBoardByTournamentSlug('race/1')(state())).toBeUndefined();
});
