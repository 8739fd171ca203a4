import { history } from '@/core/routing/history';
import { startSlices } from '@/testing/startSlices';
import { setUserLogged } from '../actions';
import { userReducer } from '../reducer';
import { lostSessionSaga } from './lostSession';

afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

it('checks the session after each navigation, but at most every five seconds', async () => {
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'performance'] });
  jest.spyOn(performance, 'now').mockImplementation(() => Date.now());
  const { store, takeCalls } = startSlices({ user: userReducer }, [lostSessionSaga]);
  const user = { _id: 'emma', currency: 'EUR' };
  store.dispatch(setUserLogged(user));
  const countChecks = async (seconds: number) => {
    await jest.advanceTimersByTimeAsync(seconds * 1000);
    const calls = takeCalls();
    for (const call of calls) await call.answer({ user });
    return calls.length;
  };
  await countChecks(10);

  history.push('/shop');
  expect(await countChecks(1)).toBe(1);
  history.push('/casino');
  history.push('/shop');
  expect([await countChecks(3), await countChecks(2), await countChecks(10)]).toEqual([0, 1, 0]);
});
