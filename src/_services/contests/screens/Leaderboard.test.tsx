import { screen } from '@testing-library/react-native';
import { draw } from '@/testing/draw';
import type { ContestLeaderboardEntry } from '../types';
import { LeaderboardTableBody } from './Leaderboard';

const rowsOf = (nicks: (string | number)[]) => {
  const leaderboard = nicks.map((nick, index) => ({
    // The first two share their place.
    rank: Math.max(index, 1),
    nick,
    is_you: nick === 'me',
  })) as ContestLeaderboardEntry[];
  draw(<LeaderboardTableBody leaderboard={leaderboard} perPage={20} columns={2} />);
  const texts = screen.getAllByText(/./).map(({ props }) => String(props.children));
  return Array.from({ length: texts.length / 4 }, (_, row) => texts.slice(4 * row, 4 * row + 4).join(' '));
};

it('runs down one column, and goes on at the top of the next', () => {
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

it('has room for a page while nobody has qualified', () => {
  expect(rowsOf([])).toEqual(Array(10).fill('- - - -'));
});
