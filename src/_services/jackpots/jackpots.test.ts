import { ERequestStatus } from '@/core/redux/requestStatus';
import { startSlices } from '@/testing/startSlices';
import { getJackpots, wsJackpotChanges } from './actions';
import { jackpotsReducer } from './reducer';
import { jackpotsSaga } from './sagas';

it('keeps the newest jackpots, also when a later load fails', async () => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  const { dispatch, state, takeCalls } = startSlices({ jackpots: jackpotsReducer }, [jackpotsSaga]);
  const answer = (currentValue: number) => ({
    jackpotTotal: { currentValue },
    jackpots: { mega: { currency: 'EUR' } },
  });

  dispatch(getJackpots());
  dispatch(wsJackpotChanges());
  const [older, olderWidgets, newer, newerWidgets] = takeCalls();
  await newer?.answer(answer(2));
  await newerWidgets?.answer([{ operator: 'rt', jackpots: [] }]);
  await older?.answer(answer(1));
  await olderWidgets?.answer([]);
  const loaded = { jackpotTotal: { currentValue: 2 }, widgets: [{ operator: 'rt' }] };
  expect(state().jackpots).toMatchObject({ ...loaded, requestStatus: ERequestStatus.FULFILLED });

  dispatch(wsJackpotChanges());
  await takeCalls()[0]?.fail();
  expect(state().jackpots).toMatchObject({ ...loaded, requestStatus: ERequestStatus.REJECTED });
  log.mockRestore();
});
