/*
 * Checks how animation steps become interpolation ranges, and when the tab icon celebrates a new
 * rank. The second test fills a real store through actions, renders the icon and moves fake timers
 * past the end of the banner.
 */
import { act, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { setLeadBoardByTournamentSlug, setTournamentsByGamesSlugs } from '@/_services/tournaments/actions';
import { tournamentDetails } from '@/_services/tournaments/reducer';
import type { Tournament } from '@/_services/tournaments/types';
import { history } from '@/core/routing/history';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { startSlices } from '@/testing/startSlices';
import { gameReducers } from '../../../reducer';
import { TournamentTabIcon } from './TournamentTabIcon';
import { parseInputRange, parseOutputRange, parseOutputRangeMove } from './useAnimation';

it('maps the steps of an animated property onto equal parts of the input range', () => {
  expect(parseInputRange(4)).toEqual([0, 0.25, 0.5, 0.75, 1]);
  // `start` is only needed in the first step, as each later step begins where the one before
  // ended.
  expect(parseOutputRange([{ start: 40, end: 374 }, { end: 40 }])).toEqual([40, 374, 40]);
  expect(parseOutputRange([{ start: '0deg', end: '20deg' }, { end: '-20deg' }])).toEqual(['0deg', '20deg', '-20deg']);
  // Without `start`, the property begins at 0.
  expect(parseOutputRange([{ on: 5 }])).toEqual([0, 5]);
  expect(parseOutputRangeMove([{ on: 100 }, { on: 0 }])).toEqual([0, 100, 0]);
  expect(parseOutputRangeMove([{}])).toEqual([0, 1]);
});

it('plays the animation for every better rank in a round, and for no other rank', () => {
  jest.useFakeTimers();
  const { store, dispatch } = startSlices({ game: gameReducers, tournaments: tournamentDetails }, []);
  const createLeaderboard = (rank: number, score?: number) => [
    { id: 'me', nick: 'me', is_you: true, score, prize: '', rank },
  ];
  // Loads one tournament for the game, with the player as the only row and no score yet.
  const load = (slug: string, rank: number) =>
    act(() => {
      const tournament = { _id: slug, slug } as Tournament;
      dispatch(setTournamentsByGamesSlugs(['neon'], { neon: [{ tournament, leaderboard: createLeaderboard(rank) }] }));
    });
  const updateRank = (rank: number) =>
    act(() => {
      dispatch(setLeadBoardByTournamentSlug('race/2', { leaderboard: createLeaderboard(rank, 5) }, 'score'));
    });
  const wait = (time: number) => act(() => void jest.advanceTimersByTime(time));
  const isAnimating = () => screen.queryByTestId('rank up') !== null;

  // The icon looks up the tournament of the active game, so the URL has to name the game before
  // rendering.
  history.push('/game-iframe?gId0=neon');
  load('race/1', 20);
  renderWithProviders(
    <Provider store={store}>
      <TournamentTabIcon showTab={false} clickHandler={() => {}} />
    </Provider>,
  );
  // 12 is better than 20 but belongs to another tournament, and the icon only compares ranks under
  // the same slug.
  load('race/2', 12);
  expect(isAnimating()).toBe(false);

  // Both ranks improve, 12 to 10 to 9, and the second shows that the animation can run again. The
  // checks at 3300 and 3700 ms lie on either side of the banner's 3500 ms.
  for (const rank of [10, 9]) {
    updateRank(rank);
    wait(3300);
    expect(isAnimating()).toBe(true);
    wait(400);
    expect(isAnimating()).toBe(false);
  }
  // The icon contains the rank since the player's first score.
  screen.getByText('9');
  // 11 is worse than 9, so no banner may appear.
  updateRank(11);
  expect(isAnimating()).toBe(false);
  jest.useRealTimers();
});
