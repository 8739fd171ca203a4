import { act, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { gameReducers } from '@/_services/game/reducer';
import { setLeadBoardByTournamentSlug, setTournamentsByGamesSlugs } from '@/_services/tournaments/actions';
import { tournamentDetails } from '@/_services/tournaments/reducer';
import { history } from '@/core/routing/history';
import { draw } from '@/testing/draw';
import { startSlices } from '@/testing/startSlices';
import { TournamentTabIcon } from './TournamentTabIcon';
import { parseInputRange, parseOutputRange, parseOutputRangeMove } from './useAnimation';

it('maps the steps of a channel onto equal parts', () => {
  expect(parseInputRange(4)).toEqual([0, 0.25, 0.5, 0.75, 1]);
  expect(parseOutputRange([{ start: 40, end: 374 }, { end: 40 }])).toEqual([40, 374, 40]);
  expect(parseOutputRange([{ start: '0deg', end: '20deg' }, { end: '-20deg' }])).toEqual(['0deg', '20deg', '-20deg']);
  expect(parseOutputRange([{ on: 5 }])).toEqual([0, 5]);
  expect(parseOutputRangeMove([{ on: 100 }, { on: 0 }])).toEqual([0, 100, 0]);
  expect(parseOutputRangeMove([{}])).toEqual([0, 1]);
});

it('celebrates every better rank of the round, and no other', () => {
  jest.useFakeTimers();
  const { store, dispatch } = startSlices({ game: gameReducers, tournaments: tournamentDetails }, []);
  const boardOf = (rank: number) => [{ id: 'me', nick: 'me', is_you: true, score: 5, prize: '', rank }];
  const play = (slug: string, rank: number) =>
    act(() => {
      const tournament = { _id: slug, slug } as never;
      dispatch(setTournamentsByGamesSlugs(['neon'], { neon: [{ tournament, leaderboard: boardOf(rank) }] }));
    });
  const climb = (rank: number) =>
    act(() => void dispatch(setLeadBoardByTournamentSlug('race/2', { leaderboard: boardOf(rank) }, 'score')));
  const wait = (time: number) => act(() => void jest.advanceTimersByTime(time));
  const celebrated = () => screen.queryByTestId('rank up') !== null;

  history.push('/game-iframe?gId0=neon');
  play('race/1', 20);
  draw(
    <Provider store={store}>
      <TournamentTabIcon showTab={false} clickHandler={() => {}} />
    </Provider>,
  );
  play('race/2', 12);
  expect(celebrated()).toBe(false);

  for (const rank of [10, 9]) {
    climb(rank);
    wait(3300);
    expect(celebrated()).toBe(true);
    wait(400);
    expect(celebrated()).toBe(false);
  }
  climb(11);
  expect(celebrated()).toBe(false);
  jest.useRealTimers();
});
