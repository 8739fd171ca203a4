/*
 * Tests the leaderboard at two levels. The first tests render the table body alone and compare its
 * cells as strings, which checks the order of players and the placeholders. The later ones mount
 * the whole component on a store with running sagas and answer or fail its API calls by hand, to
 * check which rows stay visible and when a new request goes out.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { promotions } from '@/_services/promotions/reducer';
import { queriesSaga } from '@/core/queries/activeQueries';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { startSlices } from '@/testing/startSlices';
import { setContests, updateWSContestQualified } from '../actions';
import type { ContestLeaderboardEntry } from '../records';
import { contestDetails } from '../reducer';
import { contestsSaga } from '../sagas';
import type { Contest } from '../types';
import { Leaderboard, LeaderboardTableBody } from './Leaderboard';

/**
 * Renders two columns of players and returns each table row as one string of its four cells: rank,
 * name, rank, name.
 */
const rowsOf = (nicks: (string | number)[]) => {
  const leaderboard = nicks.map((nick, index) => ({
    // The first two share a rank.
    rank: Math.max(index, 1),
    nick,
    is_you: nick === 'me',
  })) as ContestLeaderboardEntry[];
  renderWithProviders(<LeaderboardTableBody leaderboard={leaderboard} perPage={20} columns={2} />);
  const texts = screen.getAllByText(/./).map(({ props }) => String(props.children));
  // Cells come in reading order, so every four texts make a row. This works because empty places
  // contain "-": a cell without text would not match the pattern and would shift all that follow.
  return Array.from({ length: texts.length / 4 }, (_, row) => texts.slice(4 * row, 4 * row + 4).join(' '));
};

it('fills the first column before the second', () => {
  // 15 players in two columns need 8 rows, so row 0 pairs the players at index 0 and 8. Row 7
  // pairs index 7 with 15, which doesn't exist and gives "- -". The entry 5 covers a nick that is
  // a number.
  const rows = rowsOf(['a &amp; b', 'me', 'c', 'd', 5, 'f', 'g', 'h', 'ninth', 'j', 'k', 'l', 'm', 'n', 'last']);
  expect(rows).toHaveLength(8);
  expect([rows[0], rows[1], rows[4], rows[6], rows[7]]).toEqual([
    '1 a & b 8 ninth',
    '1 You 9 j',
    '4 5 12 m',
    '6 g 14 last',
    '7 h - -',
  ]);
});

it('shows placeholders for a full page while nobody has qualified', () => {
  // A full page of 20 players in two columns makes 10 rows.
  expect(rowsOf([])).toEqual(Array(10).fill('- - - -'));
});

it('keeps its rows after a failed refetch, but not after the request of another page has failed', async () => {
  const { store, takeCalls } = startSlices({ contests: contestDetails, promotions }, contestsSaga);
  // Both visits use the same store, so the second one starts with the rows that the first one has
  // loaded.
  const visit = () =>
    renderWithProviders(
      <Provider store={store}>
        <Leaderboard slug="cup" title="Qualified" tableHeaders={['№', 'Login']} perPage={20} />
      </Provider>,
    );
  const { unmount } = visit();
  // Placeholders mean that nobody has qualified, so they must not appear while the answer is still
  // unknown.
  expect(screen.queryByText('-')).toBeNull();
  const page = (number: number, nick: string) => ({
    leaderboard: [{ rank: number, nick }],
    pagination: { page: number, total_pages: 2 },
  });
  await act(async () => takeCalls()[0]?.answer(page(1, 'first')));
  screen.getByText('first');

  unmount();
  visit();
  await act(async () => takeCalls()[0]?.fail());
  screen.getByText('first');

  // Here the stored rows belong to page 1 while page 2 is selected. Showing them after the failure
  // would pass them off as page 2.
  fireEvent.press(screen.getByRole('button', { name: 'Next page' }));
  await act(async () => takeCalls()[0]?.fail());
  expect(screen.queryByText('first')).toBeNull();

  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  await act(async () => takeCalls()[0]?.answer(page(2, 'second')));
  screen.getByText('second');
});

it('refetches when the round ends and when the player qualifies', async () => {
  jest.useFakeTimers({ doNotFake: ['setImmediate'] });
  const { store, takeCalls } = startSlices({ contests: contestDetails, promotions }, [...contestsSaga, queriesSaga]);
  // The round ends at second 5 of the fake clock, which also drives `Date.now()`.
  store.dispatch(setContests([{ slug: 'cup', nextStateCounter: Date.now() + 5_000 } as Contest]));
  renderWithProviders(
    <Provider store={store}>
      <Leaderboard slug="cup" title="Qualified" tableHeaders={['№', 'Login']} perPage={20} />
    </Provider>,
  );
  // Moves the clock forward and counts the requests made since the last count.
  const callsAfter = (seconds: number) => {
    act(() => jest.advanceTimersByTime(seconds * 1_000));
    return takeCalls().length;
  };
  await act(async () => takeCalls()[0]?.answer({ leaderboard: [] }));
  // The waits add up: nothing is requested by second 4, and one request has gone out by second 7,
  // after the round's end at 5.
  expect([callsAfter(4), callsAfter(3)]).toEqual([0, 1]);
  act(() => void store.dispatch(updateWSContestQualified({ slug: 'cup' })));
  // No time passes here, so the request comes from the qualification and not from a timer.
  expect(callsAfter(0)).toBe(1);
  jest.useRealTimers();
});
