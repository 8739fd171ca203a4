/*
 * Runs the loading hook with a store and the menu saga, and lets the test fail each request and
 * move the clock by hand.
 */
import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { startSlices } from '@/testing/startSlices';
import { profileVerification } from '../../reducer';
import { menuSaga } from '../../sagas/menu';
import { useLoadQuestions } from './SourceOfWealth';

it('retries after every error with growing delays, since the player can’t leave the page without answering', async () => {
  jest.useFakeTimers({ doNotFake: ['setImmediate'] });
  const log = jest.spyOn(console, 'error').mockImplementation();
  const { store, takeCalls } = startSlices({ profileVerification }, [menuSaga]);
  renderHook(useLoadQuestions, { wrapper: ({ children }) => <Provider store={store}>{children}</Provider> });

  let [load] = takeCalls();
  for (const pause of [2000, 4000, 8000]) {
    await act(async () => load?.fail());
    // One millisecond before the delay ends, no request may exist yet. At 2000 ms, for example,
    // 1999 gives nothing and the last one sends the request, which the next round fails.
    act(() => jest.advanceTimersByTime(pause - 1));
    expect(takeCalls()).toEqual([]);
    act(() => jest.advanceTimersByTime(1));
    [load] = takeCalls();
    expect(load).toBeDefined();
  }
  log.mockRestore();
  jest.useRealTimers();
});
