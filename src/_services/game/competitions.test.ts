import { getContestsByGameSlugs } from '@/_services/contests/actions';
import { contestDetails } from '@/_services/contests/reducer';
import { getTournamentsByGamesSlugs } from '@/_services/tournaments/actions';
import { tournamentDetails } from '@/_services/tournaments/reducer';
import { startSlices } from '@/testing/startSlices';
import { gameReducers } from './reducer';
import { gameSaga } from './sagas';

it('keeps what runs on the game that was opened last, whichever answer comes first', async () => {
  const slices = { game: gameReducers, tournaments: tournamentDetails, contests: contestDetails };
  const { dispatch, state, takeCalls } = startSlices(slices, [gameSaga]);
  for (const ask of [getTournamentsByGamesSlugs, getContestsByGameSlugs]) {
    dispatch(ask(['former']));
    dispatch(ask(['latest']));
    const [former, latest] = takeCalls();
    await latest?.answer({});
    await former?.answer({});
  }
  expect(state().game).toMatchObject({ gameTournaments: { latest: [] }, gameContests: { latest: [] } });
});
