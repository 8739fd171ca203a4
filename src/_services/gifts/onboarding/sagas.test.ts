/*
 * Runs the onboarding saga in a small store with fake timers and checks which hints end up in the
 * queue. Each test starts its own store, dispatches the actions that ask for a check, lets time
 * pass and compares the queue. The cookie, the clock and the local storage are shared by the
 * tests, so they are reset before each one. Gifts and players are set through the same actions as
 * in the app.
 */
import { type Action, combineReducers, configureStore, Tuple } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import { setUserLogged } from '@/_services/user/actions';
import type { UserRecord } from '@/_services/user/records';
import { userReducer } from '@/_services/user/reducer';
import { setExchangeRatesAction } from '@/core/exchange-rates/actions';
import { systemExchangeRatesReducers } from '@/core/exchange-rates/reducer';
import { setInitDataAction } from '@/core/init-data/actions';
import { initDataReducer } from '@/core/init-data/reducer';
import { setUserLogout } from '@/core/session/actions';
import { ELocalStorageKeys } from '@/core/storage/keys';
import { localStorageManager } from '@/core/storage/localStorageManager';
import { type GiftParts, makeGift } from '@/testing/gift';
import { setGiftsAction } from '../actions';
import type { Gift } from '../types';
import {
  hideOnboardingCashier,
  hideOnboardingGift,
  hideOnboardingRegistration,
  onboardingInit,
  showGiftOnboarding,
} from './actions';
import { onboardingReducers } from './reducer';
import { OnboardingSaga } from './sagas';

const HOUR = 3_600_000;

/**
 * What the fake cookie manager returns for whichever cookie the saga asks for. It is read at each
 * call, so a test can change it after `start()`.
 */
let tutorPassed: string | undefined;

function start() {
  const sagaMiddleware = createSagaMiddleware({ context: { CookieManager: { getValue: async () => tutorPassed } } });
  const store = configureStore({
    reducer: combineReducers({
      initData: initDataReducer,
      user: userReducer,
      onboarding: onboardingReducers,
      systemExchangeRates: systemExchangeRatesReducers,
      // A minimal reducer that keeps nothing but the gifts of the last `setGiftsAction`.
      promoGifts: (state: { data: Gift[] } = { data: [] }, action: Action) =>
        setGiftsAction.match(action) ? { data: action.gifts } : state,
    }),
    // Replaces the default middleware, so only the saga middleware sees the actions.
    middleware: () => new Tuple(sagaMiddleware),
  });
  // Has to come before the first dispatch, because a saga doesn't receive actions dispatched
  // before it runs.
  sagaMiddleware.run(OnboardingSaga);
  store.dispatch(setInitDataAction({ isMobile: true, feature_flags: { T8665_onboarding_cashier: true } }, true));
  return store;
}

/**
 * The async variant also lets promises settle between timers. So `pass(0)` is enough for steps of
 * the saga that wait for storage or a cookie but not for time.
 */
const pass = (milliseconds: number) => jest.advanceTimersByTimeAsync(milliseconds);

/** Sets gifts with these ids, by default without a deposit. */
const gifts = (ids: string[], gift: GiftParts = {}) =>
  setGiftsAction(
    ids.map((id) => makeGift({ id, type: 'user_offer', ...gift })),
    true,
  );

beforeEach(async () => {
  // Noon in local time, so that 12 more hours lead into the next day.
  jest.useFakeTimers({ now: new Date(2024, 11, 17, 12) });
  tutorPassed = undefined;
  // Dismissed hints are remembered in the storage, which outlives the store of a single test.
  for (const key of Object.values(ELocalStorageKeys)) await localStorageManager.clearValue(key);
});
afterEach(() => jest.useRealTimers());

describe('The registration hint', () => {
  it('is shown to guests after 10 s, and again on the day after it was dismissed', async () => {
    const store = start();
    store.dispatch(onboardingInit());
    await pass(9_999);
    expect(store.getState().onboarding).toEqual([]);
    await pass(1);
    expect(store.getState().onboarding).toEqual(['registration-hint']);

    store.dispatch(hideOnboardingRegistration());
    // Still the same day, so asking again has no effect.
    store.dispatch(onboardingInit());
    await pass(10_000);
    expect(store.getState().onboarding).toEqual([]);
    // Some 20 seconds have passed since noon, so this ends shortly after midnight. A new day is
    // enough; it needn't be 24 hours after the dismissal.
    await pass(12 * HOUR);
    store.dispatch(onboardingInit());
    await pass(10_000);
    expect(store.getState().onboarding).toEqual(['registration-hint']);
  });

  it('isn’t shown to players who have signed in on this device before, or do so meanwhile', async () => {
    const store = start();
    store.dispatch(onboardingInit());
    await pass(5_000);
    // Signs in halfway through the 10 seconds, so the check that is already waiting must not show
    // its hint either.
    store.dispatch(setUserLogged({ _id: 'player' }));
    store.dispatch(onboardingInit());
    await pass(10_000);

    store.dispatch(setUserLogout());
    // From here on, the cookie tells that somebody has signed in on this device before, although
    // the player is a guest again.
    tutorPassed = '1';
    store.dispatch(onboardingInit());
    await pass(10_000);
    expect(store.getState().onboarding).toEqual([]);
  });
});

it('shows the hint about free gifts until it is dismissed, and again when the gifts change', async () => {
  const store = start();
  store.dispatch(showGiftOnboarding());
  await pass(0);
  // The gifts arrive only after the onboarding was asked for, and the hint still has to appear.
  store.dispatch(gifts(['5', '7']));
  await pass(0);
  expect(store.getState().onboarding).toEqual(['gift-hint']);
  store.dispatch(hideOnboardingGift());
  await pass(0);

  const hintsAfter = async (ids: string[]) => {
    store.dispatch(gifts(ids));
    store.dispatch(showGiftOnboarding());
    await pass(0);
    return store.getState().onboarding;
  };
  // The same gifts in another order don't count as a change, but a gift less does.
  expect(await hintsAfter(['7', '5'])).toEqual([]);
  expect(await hintsAfter(['7'])).toEqual(['gift-hint']);
});

it.each([
  ['starts the cashier’s onboarding for players who accept bonuses', false, ['cashier-gift-hint']],
  ['doesn’t start it without a cash bonus to select', true, []],
])('%s', async (_, deposit_fulfilled, hints) => {
  const store = start();
  // The cases differ only in `deposit_fulfilled`: once it is true, there is no bonus left to
  // select in the cashier.
  store.dispatch(gifts(['5'], { type: 'cash_bonus', deposit: 2000, deposit_fulfilled }));
  store.dispatch(setUserLogged({ _id: 'player', allow_presents: true, has_payin_invoices: true }));
  store.dispatch(showGiftOnboarding());
  await pass(10_000);
  expect(store.getState().onboarding).toEqual(hints);
});

describe('The cashier hint', () => {
  // Balances are in hundredths: 999 is 9.99 €, just below the limit of 10 €. The cases below
  // override single fields of this player.
  const poor: UserRecord = { _id: 'player', balance: 999, currency: 'EUR' };
  const paidGift = gifts(['5'], { deposit: 2000 });

  it.each<[string, Partial<UserRecord>, boolean]>([
    ['a low balance', {}, true],
    ['10 €', { balance: 1000 }, false],
    ['a deposit', { has_payin_invoices: true }, false],
    ['a low balance in dollars', { balance: 1800, currency: 'USD' }, true],
    ['a currency without an exchange rate', { balance: 1, currency: 'XAU' }, false],
  ])('for a player with %s', async (_, player, isShown) => {
    const store = start();
    // A dollar counts as half a euro here, so 1800 is 18 dollars or 9 €, below the limit. Compared
    // without conversion, it would be above it. Without a rate there is nothing to compare, so
    // even a balance of 1 shows no hint.
    store.dispatch(setExchangeRatesAction({ base: 'EUR', multiplier: 1, rates: { USD: 0.5 } }));
    store.dispatch(paidGift);
    store.dispatch(setUserLogged({ ...poor, ...player }));
    store.dispatch(showGiftOnboarding());
    await pass(10_000);
    expect(store.getState().onboarding).toEqual(isShown ? ['cashier-hint'] : []);
  });

  it('isn’t shown if the gifts or the player change meanwhile, or it was dismissed on the same day', async () => {
    const store = start();
    store.dispatch(paidGift);
    store.dispatch(setUserLogged(poor));
    // Asks for the hint, dispatches the actions halfway through the wait of 10 seconds, and
    // returns the queue well after its end.
    const meanwhile = async (...actions: Action[]) => {
      store.dispatch(showGiftOnboarding());
      await pass(5_000);
      for (const action of actions) store.dispatch(action);
      await pass(10_000);
      return store.getState().onboarding;
    };
    // Setting the very same gifts again is enough to call off the hint.
    expect(await meanwhile(paidGift)).toEqual([]);
    expect(await meanwhile(setUserLogged({ ...poor, _id: 'another' }))).toEqual([]);
    // Without a change the hint appears, which shows that the two empty results above come from
    // the interruptions.
    expect(await meanwhile()).toEqual(['cashier-hint']);
    store.dispatch(hideOnboardingCashier());
    expect(await meanwhile()).toEqual([]);
  });
});
