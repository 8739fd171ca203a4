/*
 * Tests the jackpots saga together with its reducer, with the API calls held back until the test
 * answers or fails them. This makes it possible to dispatch changes in the middle of a request and
 * to look at the state before the answer arrives.
 */
import { ERequestStatus } from '@/core/redux/requestStatus';
import { currencyChanged } from '@/core/session/actions';
import { startSlices } from '@/testing/startSlices';
import { getJackpots, wsJackpotChanges } from './actions';
import { jackpotsReducer } from './reducer';
import { jackpotsSaga } from './sagas';

it('reloads the jackpots after each change, and keeps them when a load fails', async () => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  const { dispatch, state, takeCalls } = startSlices({ jackpots: jackpotsReducer }, [jackpotsSaga]);
  const answer = (currentValue: number) => ({
    jackpotTotal: { currentValue },
    jackpots: { mega: { currency: 'EUR' } },
  });

  // Several changes during one request cause one more request.
  dispatch(getJackpots());
  // Each round answers the request in progress, after two more changes have come in. Those two
  // lead to a single new pair of calls, which the next round takes.
  for (const value of [1, 2]) {
    dispatch(wsJackpotChanges());
    dispatch(wsJackpotChanges());
    const [jackpots, widgets, ...others] = takeCalls();
    expect(others).toEqual([]);
    await jackpots?.answer(answer(value));
    await widgets?.answer([{ operator: 'rt', jackpots: [] }]);
    expect(state().jackpots.jackpotTotal).toEqual({ currentValue: value });
  }
  // Answers the reload caused by the changes of the second round. Five dispatches have led to
  // three loads.
  for (const last of takeCalls()) await last.answer(last.operation === 'getJackpots' ? answer(3) : []);
  const loaded = { jackpotTotal: { currentValue: 3 }, widgets: [] };
  expect(state().jackpots).toMatchObject({ ...loaded, requestStatus: ERequestStatus.FULFILLED });
  expect(takeCalls()).toEqual([]);

  dispatch(wsJackpotChanges());
  // One failed call of the pair is enough to reject the load, and the amounts from before remain.
  await takeCalls()[0]?.fail();
  expect(state().jackpots).toMatchObject({ ...loaded, requestStatus: ERequestStatus.REJECTED });
  log.mockRestore();
});

it('refetches the jackpots on cards after a change of currency, and keeps the previous ones until then', async () => {
  const { dispatch, state, takeCalls } = startSlices({ jackpots: jackpotsReducer }, [jackpotsSaga]);
  const load = async (currency: string) => {
    for (const { operation, answer } of takeCalls()) {
      await answer(operation === 'getJackpots' ? { jackpots: { mega: { currency } } } : []);
    }
  };
  const currencyOnCards = () => state().jackpots.jackpots?.mega?.currency;

  // Not loaded yet.
  dispatch(currencyChanged());
  // Without an earlier load there is nothing to refresh, so the change of currency sends no
  // request.
  expect(takeCalls()).toEqual([]);

  dispatch(getJackpots());
  await load('EUR');
  dispatch(currencyChanged());
  // The new request is still unanswered here, so the cards keep the old currency.
  expect(currencyOnCards()).toBe('EUR');
  await load('USD');
  expect(currencyOnCards()).toBe('USD');
});
