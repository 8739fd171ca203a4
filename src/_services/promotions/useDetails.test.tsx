/*
 * Tests when `useDetails` requests a contest's details, running the hook against a store with the
 * contests saga. `open` renders the hook with a made-up record, and the tests then count the calls
 * and notices that have come up since they were last taken. Time is moved by hand where the end of
 * a round matters.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { getContestDetails } from '@/_services/contests/actions';
import { contestsSaga } from '@/_services/contests/sagas';
import { setUserLogged } from '@/_services/user/actions';
import { userReducer } from '@/_services/user/reducer';
import { startSlices } from '@/testing/startSlices';
import { useDetails } from './hooks';
import { promotions } from './reducer';

/**
 * `left` is the time until the next change of state, in ms; a negative value means that the change
 * is already past. The clock is read here, so fake timers have to be installed before the call.
 */
function open(isWhole: boolean, currentState = 'active', left = 60_000) {
  const { store, takeCalls, takeNotices } = startSlices({ user: userReducer, promotions }, contestsSaga);
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const competition = { currentState, nextStateCounter: Date.now() + left };
  const { rerender, result } = renderHook(
    (record: typeof competition) => useDetails(getContestDetails('cup'), isWhole, record),
    { wrapper, initialProps: competition },
  );
  return { store, competition, rerender, result, takeCalls, takeNotices };
}

// The visits are functions, so that the hook is rendered inside the test and not while the table
// is built.
it.each([
  ['lacks something', 1, () => open(false)],
  ['is whole', 0, () => open(true)],
  ['is older than the round’s end', 1, () => open(true, 'active', -1)],
  ['knows of the round’s end', 0, () => open(true, 'finished', -1)],
])('asks for a competition’s details when the record %s', (_, times, visit) => {
  const { takeCalls, rerender, competition } = visit();
  // Rendering again with the same record must not lead to another request.
  rerender(competition);
  expect(takeCalls()).toHaveLength(times);
});

it('asks while the page is open, too, until the answer knows of the next round', () => {
  jest.useFakeTimers();
  const { takeCalls, rerender, competition } = open(true, 'upcoming', 5_000);
  const callsAfter = (seconds: number) => {
    act(() => jest.advanceTimersByTime(seconds * 1000));
    return takeCalls().length;
  };
  // The checks fall 5, 7 and 17 seconds after opening. The change is due at 5, so nothing has been
  // asked yet; one request follows by 7 and, as the record is still the old one, another by 17.
  expect([callsAfter(5), callsAfter(2), callsAfter(10)]).toEqual([0, 1, 1]);
  // The new record's change is an hour after the old one's, so a further minute passes without a
  // request.
  rerender({ currentState: 'active', nextStateCounter: competition.nextStateCounter + 3_600_000 });
  expect(callsAfter(60)).toBe(0);
  jest.useRealTimers();
});

it('tells but once that the server fails, while it goes on asking for the next round', async () => {
  // `setImmediate` stays real so that awaited work can still finish while the clock stands still.
  jest.useFakeTimers({ doNotFake: ['setImmediate'] });
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const { takeCalls, takeNotices } = open(true, 'active', 0);
  const notices = [];
  for (const _ of [1, 2, 3]) {
    act(() => jest.advanceTimersByTime(11_000));
    // A step in which no request was made has nothing to fail, hence the `?.`.
    await act(async () => takeCalls()[0]?.fail());
    notices.push(takeNotices().length);
  }
  expect(notices).toEqual([1, 0, 0]);
  jest.useRealTimers();
});

it('asks anew for another player, whose arrival has dropped the answer that was due', () => {
  const { store, takeCalls } = open(false);
  // Takes away the request made on opening, so that the count below covers only what the login
  // causes.
  takeCalls();
  act(() => void store.dispatch(setUserLogged({ _id: 'emma', currency: 'EUR' })));
  expect(takeCalls()).toHaveLength(1);
});
