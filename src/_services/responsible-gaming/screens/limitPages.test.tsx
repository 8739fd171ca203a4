/*
 * Tests the limit pages and their countdown with fake timers and, for whole pages, a real store
 * built from the app's reducers. Player data enters through the same actions as in the app, and a
 * spy on `dispatch` shows what a page sends. No server answers, so the tests dispatch its answers
 * themselves. The cases centre on timing: when a countdown ends, when a pending limit is
 * confirmed, and which cashback dates fall within a break.
 */
import { configureStore } from '@reduxjs/toolkit';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { getUserInfoPartialAction, setUserLogged } from '@/_services/user/actions';
import { updateUserLimitsFieldsAction } from '@/_services/user/limits';
import { ELimitNames } from '@/_services/user/records';
import { reducers } from '@/app/features';
import { createRootReducer } from '@/app/reducers';
import { setInitDataAction } from '@/core/init-data/actions';
import { EInitDataRegulation } from '@/core/init-data/enums';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { setUserLimitsAction } from '../actions';
import { convertToLocalTimeInMs } from '../dates';
import { LimitsCounter } from './LimitsCounter';
import { LimitsDepositsLimit } from './LimitsDepositsLimit';
import { LimitsPauseMyPlay } from './LimitsPauseMyPlay';
import { LimitsSelfExclusion } from './LimitsSelfExclusion';

// The fake timers also replace `Date`, so `Date.now()` moves on together with
// `advanceTimersByTime`.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const HOUR = 3_600_000;

it('parses the server’s dates as UTC', () => {
  // Months count from 0 in `Date.UTC`, so 0 is January.
  expect(convertToLocalTimeInMs('2024-01-02 03:04:05')).toBe(Date.UTC(2024, 0, 2, 3, 4, 5));
  // Unreadable dates give NaN instead of throwing. `toEqual` treats NaN as equal to itself.
  expect([undefined, null, '', 'soon'].map(convertToLocalTimeInMs)).toEqual(Array(4).fill(Number.NaN));
});

it('counts more than 24 hours', () => {
  renderWithProviders(<LimitsCounter endTime={Date.now() + 25 * HOUR} />);
  screen.getByText('25:00:00');
});

it('doesn’t end early, and calls onCounterEnd once', () => {
  const onEnd = jest.fn();
  const advance = (ms: number) => act(() => jest.advanceTimersByTime(ms));
  renderWithProviders(<LimitsCounter endTime={Date.now() + 1900} onCounterEnd={onEnd} />);
  // Less than a second is left now, but the counter must still show one: the rest is rounded up,
  // not down.
  advance(1800);
  screen.getByText('00:00:01');
  expect(onEnd).not.toHaveBeenCalled();
  // Goes on well past the end, to prove that later ticks don't call `onEnd` again.
  for (let seconds = 0; seconds < 3; seconds += 1) advance(1000);
  expect(screen.queryByText(/:/)).toBeNull();
  expect(onEnd).toHaveBeenCalledTimes(1);
});

it('allows another pause once the server has ended the last one', () => {
  const store = configureStore({ reducer: createRootReducer(reducers) });
  // Cuts the ISO string to "2024-01-02T03:04:05" and replaces the T, which gives the server's
  // format in UTC.
  const utc = (ms: number) => new Date(Date.now() + ms).toISOString().slice(0, 19).replace('T', ' ');
  const casino_limits = {
    pause_my_play: true,
    pause_my_play_cool_off_date: utc(-HOUR),
    pause_my_play_until_date: utc(60_000),
  };
  store.dispatch(setUserLogged({ _id: 'p', currency: 'EUR', casino_limits }));
  // The spy comes after the login, so its calls contain only what the page dispatches.
  const dispatch = jest.spyOn(store, 'dispatch');
  renderWithProviders(
    <Provider store={store}>
      <LimitsPauseMyPlay />
    </Provider>,
  );
  // The pause lasts 60 seconds; the extra steps leave room for rounding. Each step has its own
  // `act`, so that React renders between the ticks.
  for (let seconds = 0; seconds < 63; seconds += 1) act(() => jest.advanceTimersByTime(1000));
  // The phone's clock may be ahead.
  screen.getByText('Unpause');
  // At the end of the countdown, the page asks for fresh limits exactly once and leaves the pause
  // itself to the server.
  expect(dispatch.mock.calls).toEqual([[getUserInfoPartialAction(['casino_limits', 'currency'])]]);
  act(() => void store.dispatch(updateUserLimitsFieldsAction({ pause_my_play: false })));
  screen.getByText('Pause My Play');
  expect(screen.queryByText(/paused for/)).toBeNull();
});

it('removes a limit without confirming its pending increase', async () => {
  const store = configureStore({ reducer: createRootReducer(reducers) });
  const dispatch = jest.spyOn(store, 'dispatch');
  // Collects the data of the limit actions and skips all other dispatched actions.
  const sent = () =>
    dispatch.mock.calls.flatMap(([action]) => (setUserLimitsAction.match(action) ? action.limitData : []));
  const limit = (amount: number) => ({ interval: ELimitNames.monthly, amount });
  // Already past, so the increase is due for confirmation as soon as the page counts down.
  const due_date = '2024-01-02 03:04:05';
  const casino_limits = {
    cash_spend_limit: limit(10_000),
    pending: { cash_spend_limit: { value: limit(20_000), due_date } },
  };
  store.dispatch(setInitDataAction({ LANG: 'en' }, true));
  store.dispatch(setUserLogged({ _id: 'p', currency: 'EUR', casino_limits }));
  renderWithProviders(
    <Provider store={store}>
      <LimitsDepositsLimit />
    </Provider>,
  );
  // `confirmed` marks the automatic confirmation. The removal below must be sent without it.
  const increase = { key: 'cash_spend_limit', value: limit(20_000), confirmed: true };
  act(() => jest.advanceTimersByTime(3000));
  expect(sent()).toEqual([increase]);
  expect(screen.queryByText(/Confirm new limit in/)).toBeNull();

  // The server can answer that the increase stays pending until a later date.
  const later = { cash_spend_limit: { value: limit(20_000), due_date: '2100-01-02 03:04:05' } };
  act(() => void store.dispatch(updateUserLimitsFieldsAction({ pending: later })));
  screen.getByText(/Confirm new limit in/);

  // The async `act` also waits for promises that the press starts.
  await act(async () => fireEvent.press(screen.getByText('remove limit')));
  // Removing a limit means sending the amount 0 with the same interval.
  expect(sent()).toEqual([increase, { key: 'cash_spend_limit', value: limit(0) }]);
});

it('warns about lost cashback only for breaks that are long enough', () => {
  const store = configureStore({ reducer: createRootReducer(reducers) });
  const inHours = (hours: number) => new Date(Date.now() + hours * HOUR).toISOString().slice(0, 19).replace('T', ' ');
  // The values are minutes: 24 hours become 1440.
  const choices = [24, 48, 96].map((hours) => ({ label: `${hours} hours`, value: hours * 60 }));
  // The two kinds of cashback are due after 36 and 72 hours, and both amounts below exceed the
  // minimum of 100. So a break of 96 hours loses both, 48 hours only the first, and 24 hours
  // neither.
  const start = {
    LANG: 'en',
    regulation: EInitDataRegulation.ONTARIO,
    take_a_break_choices: { ontario: choices },
    cashback_min_values: { regular_cashback: { EUR: 100 }, bet_cashback: { EUR: 100 } },
    cashback_next_date: { regular_cashback: inHours(36), bet_cashback: inHours(72) },
  };
  store.dispatch(setInitDataAction(start, true));
  store.dispatch(setUserLogged({ _id: 'p', currency: 'EUR', cashback_amount: 840, bet_cashback: 1250 }));
  renderWithProviders(
    <Provider store={store}>
      <LimitsSelfExclusion />
    </Provider>,
  );

  // Returns undefined if no warning is shown.
  const warningFor = (hours: number) => {
    fireEvent.press(screen.getByText(`${hours} hours`));
    return screen.queryByText(/forfeiting/)?.props.children;
  };
  expect(warningFor(96)).toContain('rebate and');
  expect(warningFor(48)).toContain('your {{cashback}} cashback');
  expect(warningFor(24)).toBeUndefined();
});
