/*
 * Tests the hooks that fetch competitions and track whether a list has loaded. The first test runs
 * the contest sagas on fake time and makes each request fail, to observe when the next one is
 * sent.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { put, takeEvery } from 'typed-redux-saga';
import { getContestDetails } from '@/_services/contests/actions';
import { contestsSaga } from '@/_services/contests/sagas';
import { refetchLater } from '@/core/queries/activeQueries';
import { inBackground } from '@/core/queries/backgroundFetch';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { startSlices } from '@/testing/startSlices';
import { useCompetitionFetch, useListLoaded } from './hooks';
import { promotions } from './reducer';

afterEach(() => void jest.useRealTimers());

/**
 * Mounts the same query twice. The test expects a single request, so the two uses must share it.
 */
const useTwoQueries = (record: Parameters<typeof useCompetitionFetch>[1]) => {
  useCompetitionFetch(getContestDetails('cup'), record);
  useCompetitionFetch(getContestDetails('cup'), record);
};

it('fetches a competition on mount, and refetches it after its round with growing delays', async () => {
  // Time moves only through `advanceTimersByTime`, while `setImmediate` stays real.
  jest.useFakeTimers({ doNotFake: ['setImmediate'] });
  const log = jest.spyOn(console, 'error').mockImplementation(() => {});
  const { store, takeCalls, takeNotices } = startSlices({ promotions }, [
    ...contestsSaga,
    function* refetchAtOnce() {
      // Starts the refetch at once, so this step adds no delay to the times measured below.
      yield* takeEvery(refetchLater, ({ query }) => put(inBackground(query)));
    },
  ]);
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const round = { currentState: 'upcoming', nextStateCounter: Date.now() + 5_000 };
  const { rerender } = renderHook(useTwoQueries, { wrapper, initialProps: round });

  const failuresAfter = async (seconds: number) => {
    act(() => jest.advanceTimersByTime(seconds * 1000));
    const calls = takeCalls();
    await act(async () => calls[0]?.fail());
    return calls.length;
  };
  expect(await failuresAfter(0)).toBe(1);
  expect(takeNotices()).toHaveLength(1);
  // The round changes at 5 s. The first refetch follows within 2 s, and the next within 10 s of
  // that failure.
  expect([await failuresAfter(5), await failuresAfter(2), await failuresAfter(10)]).toEqual([0, 1, 1]);
  // The third comes 18 to 20 s after the second, and the fourth takes more than 38 s.
  expect([await failuresAfter(18), await failuresAfter(2), await failuresAfter(38)]).toEqual([0, 1, 0]);
  // Unlike the first failure, those in the background show no notice.
  expect(takeNotices()).toEqual([]);

  // A change that is an hour away ends the series of retries.
  rerender({ currentState: 'active', nextStateCounter: round.nextStateCounter + 3_600_000 });
  expect(await failuresAfter(60)).toBe(0);
  log.mockRestore();
});

it('keeps an empty list loaded during a refetch, until the list is reset', () => {
  const { INIT, PENDING, FULFILLED } = ERequestStatus;
  const { result, rerender } = renderHook((status: ERequestStatus) => useListLoaded(status, 0), { initialProps: INIT });
  const isLoaded = [PENDING, FULFILLED, PENDING, INIT, PENDING].map((status) => {
    rerender(status);
    return result.current;
  });
  // PENDING counts as loaded after FULFILLED, but not after INIT.
  expect(isLoaded).toEqual([false, true, true, false, false]);
});
