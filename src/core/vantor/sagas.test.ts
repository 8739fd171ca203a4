/*
 * Runs the real saga in a small store, with a fake API and fake time, and follows one mirror check
 * through its waiting periods. The reducer holds nothing, since the saga keeps its times in local
 * storage. The steps of the test depend on each other: each one starts from the times that the
 * steps before it have stored.
 */
import { configureStore, Tuple } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import { checkVantorMirrorsAction } from './actions';
import { vantorSaga } from './sagas';

const MINUTE = 60_000;

const Vantor = {
  getMirrorsList: jest.fn(),
  setMirrorsListStatus: jest.fn(async () => ({})),
  service: {
    getDataRaw: async (url: string) => {
      // Never settles, so only the saga's own timeout can end this request.
      if (url === 'silent') await new Promise(() => {});
      return { status: url === 'unreachable' ? 0 : 200 };
    },
  },
};

/** Advances the time, then returns to the app. */
async function checkAfter(milliseconds: number) {
  await jest.advanceTimersByTimeAsync(milliseconds);
  store.dispatch(checkVantorMirrorsAction());
  // Lets pending promises settle, so that the saga gets as far as it can without more time
  // passing.
  await jest.advanceTimersByTimeAsync(0);
}

const middleware = createSagaMiddleware({ context: { API: { Vantor } } });
const store = configureStore({ reducer: () => ({}), middleware: () => new Tuple(middleware) });
middleware.run(vantorSaga);

beforeEach(() => {
  // Also replaces `Date`, from which the saga works out the age of its stored times.
  jest.useFakeTimers();
});

it('reports every mirror, with a timeout of 15 s for each, at most once an hour', async () => {
  const mirrors = [
    { url: 'fine', status: 200 },
    { url: 'wrong', status: 301 },
    { url: 'unreachable', status: 0 },
    { url: 'silent', status: 0 },
  ];
  // The first list is empty, so that check ends without a report and only the one-minute limit
  // applies to the next.
  Vantor.getMirrorsList.mockResolvedValueOnce({ data: [], token: undefined });
  Vantor.getMirrorsList.mockResolvedValue({ data: mirrors, token: 'token' });

  await checkAfter(0);
  expect(Vantor.getMirrorsList).toHaveBeenCalledTimes(1);
  await checkAfter(0.5 * MINUTE);
  expect(Vantor.getMirrorsList).toHaveBeenCalledTimes(1);

  // Now 90 s after the first start, so a second check begins; it waits for "silent".
  await checkAfter(MINUTE);
  expect(Vantor.setMirrorsListStatus).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(15_000);
  // "unreachable" succeeds because 0 was expected and returned. "silent" also gets status 0, but
  // fails because no response came.
  expect(Vantor.setMirrorsListStatus).toHaveBeenCalledWith('token', [
    { mirror: 'fine', status: 200, success: true },
    { mirror: 'wrong', status: 200, success: false },
    { mirror: 'unreachable', status: 0, success: true },
    { mirror: 'silent', status: 0, success: false },
  ]);

  // 59 minutes after the report is still within the hour; the next step makes it 61.
  await checkAfter(59 * MINUTE);
  expect(Vantor.getMirrorsList).toHaveBeenCalledTimes(2);
  await checkAfter(2 * MINUTE);
  expect(Vantor.getMirrorsList).toHaveBeenCalledTimes(3);
});
