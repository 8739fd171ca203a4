/*
 * Decides when a player sees a hint about signing up, free gifts or a first deposit, and puts the
 * actions that show or hide it. Two start actions lead to checks that end early unless their
 * conditions hold, and hiding a hint stores a date in local storage that holds it back for the
 * rest of the day. The gift check hands over to the deposit check only if there are no free gifts.
 * Conditions read before a delay are read again after it, because the player's state may have
 * changed meanwhile.
 */
import dayjs from 'dayjs';
import { call, delay, put, race, select, take } from 'typed-redux-saga';
import { getLoggedUser, getUserAllowPresentsSelector, getUserIsLogged } from '@/_services/user/selectors';
import type { RootState } from '@/app/state';
import { getExchangeRates } from '@/core/exchange-rates/selectors';
import { isSameId } from '@/core/http/readers';
import { ECurrency } from '@/core/init-data/codes';
import { EFeatureFlags } from '@/core/init-data/enums';
import { getIsFeatureFlagEnableSelector, getIsMobileSelector } from '@/core/init-data/selectors';
import { toUserCurrency } from '@/core/media/mediaParseHelpers';
import { readJson } from '@/core/readJson';
import { context } from '@/core/saga/context';
import { takeEach } from '@/core/saga/watchers';
import { ECookiesNames, ELocalStorageKeys } from '@/core/storage/keys';
import { localStorageManager } from '@/core/storage/localStorageManager';
import { setGiftsAction } from '../actions';
import { getGiftDataSelector, getGiftsNotActivatedSelector } from '../selectors';
import type { Gift } from '../types';
import {
  hideOnboardingCashier,
  hideOnboardingGift,
  hideOnboardingRegistration,
  onboardingInit,
  showGiftOnboarding,
  showOnboardingCashier,
  showOnboardingCashierGifts,
  showOnboardingGift,
  showOnboardingRegistration,
} from './actions';
import { getOnboardingById } from './selectors';
import { EOnboardingHintTypes } from './types';

const {
  ONBOARDING_REGISTRATION_CHECK_DATE,
  ONBOARDING_GIFT_CHECK_DATE,
  ONBOARDING_CASHIER_CHECK_DATE,
  ONBOARDING_GIFTS_IDS,
} = ELocalStorageKeys;

/** In ms. */
const HINT_DELAY = 10_000;
/** In hundredths of a euro. */
const LOW_BALANCE = 1000;

export function* OnboardingSaga() {
  yield* takeEach(onboardingInit, checkRegistration);
  yield* takeEach(showGiftOnboarding, checkGifts);

  yield* takeEach(hideOnboardingRegistration, () => snooze(ONBOARDING_REGISTRATION_CHECK_DATE));
  // Also runs when `checkGifts` withdraws the hint, so that holds it back for the day just as a
  // dismissal does.
  yield* takeEach(hideOnboardingCashier, () => snooze(ONBOARDING_CASHIER_CHECK_DATE));
  yield* takeEach(hideOnboardingGift, function* () {
    // Remembers which free gifts the hint was about, so that `haveChangedSinceDismissal` can
    // recognise a different set later the same day.
    const ids = (yield* select(getFreeGifts)).map(({ id }) => id);
    yield* call(localStorageManager.setValue, ONBOARDING_GIFTS_IDS, JSON.stringify(ids));
    yield* snooze(ONBOARDING_GIFT_CHECK_DATE);
  });
}

/** Shows the registration hint to guests who have never signed in on this device. */
function* checkRegistration() {
  if (!(yield* select(getIsMobileSelector)) || (yield* select(getUserIsLogged))) return;

  const CookieManager = yield* context('CookieManager');
  // This cookie is set at every sign-in.
  const hasSignedIn = yield* call(CookieManager.getValue, ECookiesNames.TUTOR_PASSED);
  if (hasSignedIn) return;
  if (yield* isSnoozed(ONBOARDING_REGISTRATION_CHECK_DATE)) return;

  yield* delay(HINT_DELAY);
  // The player may have signed in during the delay.
  if (!(yield* select(getUserIsLogged))) yield* put(showOnboardingRegistration());
}

/** Shows the hints about bonuses in the cashier, free gifts and deposits. */
function* checkGifts() {
  // An empty list may not have loaded yet.
  if (!(yield* select(getGiftDataSelector)).length) yield* take(setGiftsAction.type);
  if (!(yield* select(getIsMobileSelector))) return;

  const canSelectBonuses =
    (yield* select(getIsFeatureFlagEnableSelector(EFeatureFlags.T8665_ONBOARDING_CASHIER))) &&
    (yield* select(getUserAllowPresentsSelector));
  // Doesn't end the check: the same run may go on to the hint about free gifts or to the one about
  // deposits.
  if (canSelectBonuses && (yield* select(getGiftsNotActivatedSelector('cash_bonus'))).length) {
    yield* put(showOnboardingCashierGifts());
  }

  const gifts = yield* select(getFreeGifts);
  if (!gifts.length) {
    yield* checkCashier();
    return;
  }
  // A changed set of free gifts overrides the stored date. After gifts 4 and 7 were dismissed, a
  // list with 4, 7 and 9 shows the hint again today, while the same two wait until tomorrow.
  const isHintDue = (yield* call(haveChangedSinceDismissal, gifts)) || !(yield* isSnoozed(ONBOARDING_GIFT_CHECK_DATE));
  if (isHintDue) yield* put(showOnboardingGift());
  // The player doesn't need a deposit while there are free gifts.
  if (yield* select(getOnboardingById(EOnboardingHintTypes.CASHIER_HINT))) yield* put(hideOnboardingCashier());
}

/** Shows the hint about deposits to players with a low balance who have never made a deposit. */
function* checkCashier() {
  const playerId = yield* getIdIfDepositHintApplies();
  if (!playerId || (yield* isSnoozed(ONBOARDING_CASHIER_CHECK_DATE))) return;

  // Gifts that arrive during the delay may be free, so they cancel the hint.
  const { isOver } = yield* race({ isOver: delay(HINT_DELAY), newGifts: take(setGiftsAction.type) });
  // `isOver` is undefined if new gifts ended the race. The second read makes sure that the same
  // player is still signed in, without a deposit and with a low balance.
  if (isOver && isSameId(playerId, yield* getIdIfDepositHintApplies())) yield* put(showOnboardingCashier());
}

/**
 * Returns the id instead of a boolean, so that `checkCashier` can compare the player before and
 * after its delay.
 */
function* getIdIfDepositHintApplies() {
  const user = yield* select(getLoggedUser);
  if (!user || user.has_payin_invoices) return;

  const rates = yield* select(getExchangeRates);
  const balance = toUserCurrency({
    ...rates,
    amount: user.balance,
    source: user.currency ?? '',
    destination: ECurrency.EUR,
  });
  // The limit itself doesn't count as low: a converted balance of 999 gives the id, 1000 gives
  // undefined.
  return balance < LOW_BALANCE ? user._id : undefined;
}

/**
 * Used both for showing the hint and for storing the dismissed ids, so the two sets stay
 * comparable.
 */
const getFreeGifts = (state: RootState) =>
  getGiftDataSelector(state).filter(({ is_activated, deposit }) => !is_activated && deposit === 0);

/**
 * Compares sets of strings, so neither the order nor the type of the ids matters. A stored value
 * that isn't an array counts as an empty set.
 */
async function haveChangedSinceDismissal(gifts: Gift[]) {
  const list = readJson(await localStorageManager.getValue(ONBOARDING_GIFTS_IDS));
  const dismissedIds = new Set(Array.isArray(list) ? list.map(String) : []);
  const ids = new Set(gifts.map(({ id }) => String(id)));
  // A gift that is gone is a change too: with 4 and 7 dismissed and only 4 left, the sizes differ.
  // With equal sizes, one unknown id is enough.
  return ids.size !== dismissedIds.size || [...ids].some((id) => !dismissedIds.has(id));
}

function* snooze(key: ELocalStorageKeys) {
  // The end of the local day, not 24 hours from now: a hint dismissed at 22:00 is held back for
  // two hours.
  yield* call(localStorageManager.setValue, key, dayjs().endOf('day').toDate().toUTCString());
}

function* isSnoozed(key: ELocalStorageKeys) {
  const end = yield* call(localStorageManager.getValue, key);
  // An unreadable date parses to NaN, and comparing NaN gives false, so the hint counts as due.
  return Date.parse(end ?? '') > Date.now();
}
