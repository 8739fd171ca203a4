import { getContestsByGameSlugs } from '@/_services/contests/actions';
import { contestDetails } from '@/_services/contests/reducer';
import { getTournamentsByGamesSlugs } from '@/_services/tournaments/actions';
import { tournamentDetails } from '@/_services/tournaments/reducer';
import { startSlices } from '@/testing/startSlices';
import { gameReducers } from './reducer';
import { gameSaga } from './sagas';

it('keeps the tournaments and contests of the last opened game, in whatever order the responses arrive', async () => {
  const slices = { game: gameReducers, tournaments: tournamentDetails, contests: contestDetails };
  const { dispatch, state, takeCalls } = startSlices(slices, [gameSaga]);
  for (const load of [getTournamentsByGamesSlugs, getContestsByGameSlugs]) {
    dispatch(load(['former']));
    dispatch(load(['latest']));
    const [former, latest] = takeCalls();
    await latest?.answer({});
    await former?.answer({});
  }
  expect(state().game).toMatchObject({ gameTournaments: { latest: [] }, gameContests: { latest: [] } });
});
