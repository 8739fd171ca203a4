/*
 * Checks that `useGamePage` asks for the tournaments of an open game again once their round is
 * over, with fake timers in place of real waiting. A dispatched action puts a tournament with a
 * known end into the store, the hook renders against it, and the calls are then counted per
 * stretch of time.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { contestDetails } from '@/_services/contests/reducer';
import { setTournamentsByGamesSlugs } from '@/_services/tournaments/actions';
import { tournamentDetails } from '@/_services/tournaments/reducer';
import type { Tournament } from '@/_services/tournaments/types';
import { queriesSaga } from '@/core/queries/activeQueries';
import { AppRouter } from '@/core/routing/Router';
import { startSlices } from '@/testing/startSlices';
import { gameReducers } from '../reducer';
import { gameSaga } from '../sagas';
import { useGamePage } from './useGamePage';

it('fetches the tournaments of an open game again when a round ends', () => {
  jest.useFakeTimers();
  const slices = { game: gameReducers, tournaments: tournamentDetails, contests: contestDetails };
  const { store, dispatch, takeCalls } = startSlices(slices, [gameSaga, queriesSaga]);
  const tournament = { slug: 'race/1', currentState: 'active', nextStateCounter: Date.now() + 5000 } as Tournament;
  dispatch(setTournamentsByGamesSlugs(['neon'], { neon: [{ tournament, leaderboard: [] }] }));
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <AppRouter>{children}</AppRouter>
    </Provider>
  );
  // Stays outside the render callback, so that each render passes the same array. A new one would
  // rebuild the selectors that the hook memoizes by `activeGames`.
  const games = ['neon'];
  renderHook(() => useGamePage(games), { wrapper });

  const countCallsAfter = (time: number) => {
    act(() => void jest.advanceTimersByTime(time));
    return takeCalls().length;
  };
  // The items are evaluated from left to right, so the second count covers 5000 to 6000 ms:
  // nothing is fetched up to the end itself, and one call follows within the next second.
  expect([countCallsAfter(5000), countCallsAfter(1000)]).toEqual([0, 1]);
  jest.useRealTimers();
});
