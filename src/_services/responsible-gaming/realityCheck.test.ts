/*
 * Checks the reality check timer, the play time that the reducer stores and the helpers that
 * format the figures. The timer tests run the real saga in a small store under fake time, so
 * minutes pass at once and the system clock can be moved separately from the timers.
 */
import { configureStore, Tuple } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import { type GameData, setGameDataByGameSlug } from '@/_services/games/play';
import { setUserLogout } from '@/core/session/actions';
import { countSessions } from '@/core/session/playerSession';
import {
  exitRealityCheckTimer,
  resumeRealityCheckTimer,
  startRealityCheckTimer,
  stopRealityCheckTimer,
} from './actions';
import { betsSumHelper, playTimeHelper, playTimeMaltaHelper, resultsSumHelper, winsSumHelper } from './realityCheck';
import { profileLimits } from './reducer';
import { startRealityCheckTimerSaga } from './sagas/realityCheck';

describe('The timer for the next reality check', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  // Each test gets its own store and saga, so no timer is carried over from another test.
  function start() {
    const sagaMiddleware = createSagaMiddleware();
    const store = configureStore({
      // The state is merely the number of `stopRealityCheckTimer` actions, which tells how often
      // the timer has fired.
      reducer: (stops = 0, action) => (stopRealityCheckTimer.match(action) ? stops + 1 : stops),
      middleware: () => new Tuple(countSessions, sagaMiddleware),
    });
    // The saga can only run once the store exists, since creating the store connects the
    // middleware.
    sagaMiddleware.run(startRealityCheckTimerSaga);
    return store;
  }
  // The async variant also lets pending promises settle between timers, which the saga needs to
  // proceed.
  const advance = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);

  it('is replaced by the last started one, and fires once', async () => {
    // The second start wins: nothing at 4.9 s, one stop at 5 s. The further 120 s would reveal a
    // leftover 60 s timer.
    const { dispatch, getState } = start();
    dispatch(startRealityCheckTimer(60_000));
    dispatch(startRealityCheckTimer(5000));
    dispatch(resumeRealityCheckTimer());
    await advance(4.9);
    expect(getState()).toBe(0);
    await advance(0.1);
    expect(getState()).toBe(1);
    await advance(120);
    expect(getState()).toBe(1);
  });

  it('includes the time in standby, and ignores a clock that is set back', async () => {
    const { dispatch, getState } = start();
    dispatch(startRealityCheckTimer(600_000));
    await advance(10);
    // Moves the clock without running timers, as standby does. 10 s plus 600 s exceeds the period
    // of 600 s, so the next second has to bring the stop.
    jest.setSystemTime(Date.now() + 600_000);
    await advance(1);
    expect(getState()).toBe(1);

    // With the clock an hour back, the stop is still due after 60 s of running time.
    dispatch(startRealityCheckTimer(60_000));
    jest.setSystemTime(Date.now() - 3_600_000);
    await advance(60);
    expect(getState()).toBe(2);
  });

  it.each([
    ['the player leaves', exitRealityCheckTimer()],
    ['the player signs out', setUserLogout()],
  ])('is cancelled when %s', async (_, end) => {
    const { dispatch, getState } = start();
    dispatch(startRealityCheckTimer(5000));
    dispatch(end);
    await advance(60);
    expect(getState()).toBe(0);
  });
});

// The order matters: starting copies the period of 60_000 to `playTime`, and the later period of 0
// leaves that copy alone.
it('names the play time of a running timer, even if the checks were switched off meanwhile', () => {
  const open = (rcPeriod: number) => setGameDataByGameSlug('neon-ronin', { rcPeriod } as GameData);
  const state = [open(60_000), startRealityCheckTimer(60_000), open(0)].reduce(profileLimits, undefined);
  expect(state?.realityCheck).toMatchObject({ period: 0, playTime: 60_000 });
});

// 89_000 ms is 1.48 minutes and rounds to 1, while 90_000 ms is 1.5 and rounds to 2. The result is
// 12.5 - 20 = -7.5, or -750 hundredths.
it('formats the play time and the results', () => {
  expect([89_000, 90_000, 1_800_000].map(playTimeHelper)).toEqual(['1', '2', '30']);
  const read = [playTimeMaltaHelper, winsSumHelper, betsSumHelper, resultsSumHelper];
  expect(read.map((helper) => helper({ play_time: 15, wins_sum: 12.5, bets_sum: 20 }))).toEqual([
    '15',
    1250,
    2000,
    -750,
  ]);
  expect(read.map((helper) => helper({}))).toEqual(['0', 0, 0, 0]);
});
