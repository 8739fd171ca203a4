import { configureStore } from '@reduxjs/toolkit';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { getContestDetails } from '@/_services/contests/actions';
import { setUserLogged } from '@/_services/user/actions';
import { userReducer } from '@/_services/user/reducer';
import { initDataReducer } from '@/core/init-data/reducer';
import { useDetails } from './hooks';
import { promotions } from './reducer';

function start(isWhole: boolean, currentState = 'active', left = 60_000) {
  let asked = 0;
  const store = configureStore({
    reducer: { initData: initDataReducer, user: userReducer, promotions },
    middleware: (standard) =>
      standard().concat(() => (next) => (action) => {
        if (getContestDetails.match(action)) asked += 1;
        return next(action);
      }),
  });
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const competition = { currentState, nextStateCounter: Date.now() + left };
  const { rerender } = renderHook(() => useDetails(getContestDetails('cup'), isWhole, competition), { wrapper });
  return {
    takeAsked() {
      const count = asked;
      asked = 0;
      return count;
    },
    rerender: () => rerender({}),
    signIn: (_id: string) => act(() => void store.dispatch(setUserLogged({ _id, currency: 'EUR' }))),
  };
}

it.each([
  ['lacks something', 1, start.bind(null, false)],
  ['is whole', 0, start.bind(null, true)],
  ['has had a change of state since it came', 1, start.bind(null, true, 'active', -1)],
  ['was over when it came', 0, start.bind(null, true, 'finished', -1)],
])('asks for the details of a competition whose record %s', (_, times, open) => {
  const { takeAsked, rerender } = open();
  rerender();
  expect(takeAsked()).toBe(times);
});

it('asks once more for each player, also when the last answer was dropped with the one before', () => {
  const { takeAsked, signIn } = start(false);
  takeAsked();
  signIn('emma');
  expect(takeAsked()).toBe(1);
});
