import dayjs from 'dayjs';
import { call, delay, put, race, select, take } from 'typed-redux-saga';
import { getLoggedUser, getUserAllowPresentsSelector, getUserIsLogged } from '@/_services/user/selectors';
import { getExchangeRates } from '@/core/exchange-rates/selectors';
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
import { getGiftDataSelector } from '../selectors';
import { isCashBonus } from '../slots';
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

const HINT_DELAY = 10_000;
/** In hundredths of a euro. */
const SMALL_BALANCE = 1000;

export function* OnboardingSaga() {
  yield* takeEach(onboardingInit, checkRegistration);
  yield* takeEach(showGiftOnboarding, checkGifts);

  yield* takeEach(hideOnboardingRegistration, () => rest(ONBOARDING_REGISTRATION_CHECK_DATE));
  yield* takeEach(hideOnboardingCashier, () => rest(ONBOARDING_CASHIER_CHECK_DATE));
  yield* takeEach(hideOnboardingGift, function* () {
    const ids = (yield* select(getFreeGifts)).map(({ id }) => id);
    yield* call(localStorageManager.setValue, ONBOARDING_GIFTS_IDS, JSON.stringify(ids));
    yield* rest(ONBOARDING_GIFT_CHECK_DATE);
  });
}

/** Invites a visitor who has never signed in on this phone to register. */
function* checkRegistration() {
  if (!(yield* select(getIsMobileSelector)) || (yield* select(getUserIsLogged))) return;

  const CookieManager = yield* context('CookieManager');
  if (yield* call(CookieManager.getValue, ECookiesNames.TUTOR_PASSED)) return;
  if (yield* isResting(ONBOARDING_REGISTRATION_CHECK_DATE)) return;

  yield* delay(HINT_DELAY);
  if (!(yield* select(getUserIsLogged))) yield* put(showOnboardingRegistration());
}

/** Points at gifts that cost nothing; a player without any is shown the cashier. */
function* checkGifts() {
  if (!(yield* select(getGiftDataSelector)).length) yield* take(setGiftsAction.type);
  if (!(yield* select(getIsMobileSelector))) return;

  const takesBonuses =
    (yield* select(getIsFeatureFlagEnableSelector(EFeatureFlags.T8665_ONBOARDING_CASHIER))) &&
    (yield* select(getUserAllowPresentsSelector));
  if (takesBonuses && (yield* select(getGiftDataSelector)).some(isCashBonus)) yield* put(showOnboardingCashierGifts());

  const gifts = yield* select(getFreeGifts);
  if (!gifts.length) {
    yield* checkCashier();
    return;
  }
  if ((yield* call(areNew, gifts)) || !(yield* isResting(ONBOARDING_GIFT_CHECK_DATE))) yield* put(showOnboardingGift());
  if (yield* select(getOnboardingById(EOnboardingHintTypes.CASHIER_HINT))) yield* put(hideOnboardingCashier());
}

/** Shows the cashier to a player who has little money and never made a deposit. */
function* checkCashier() {
  const player = yield* findPoorPlayer();
  if (!player || (yield* isResting(ONBOARDING_CASHIER_CHECK_DATE))) return;

  // New gifts bring a check of their own.
  const { isOver } = yield* race({ isOver: delay(HINT_DELAY), newGifts: take(setGiftsAction.type) });
  if (isOver && player === (yield* findPoorPlayer())) yield* put(showOnboardingCashier());
}

function* findPoorPlayer() {
  const user = yield* select(getLoggedUser);
  if (!user || user.has_payin_invoices) return;

  const rates = yield* select(getExchangeRates);
  const balance = toUserCurrency({
    ...rates,
    amount: user.balance,
    source: user.currency ?? '',
    destination: ECurrency.EUR,
  });
  return balance < SMALL_BALANCE ? user._id : undefined;
}

const getFreeGifts = (state: Parameters<typeof getGiftDataSelector>[0]) =>
  getGiftDataSelector(state).filter(({ is_activated, deposit }) => !is_activated && deposit === 0);

/** Whether the gifts are others than when the player dismissed their hint. */
async function areNew(gifts: Gift[]) {
  const list = readJson(await localStorageManager.getValue(ONBOARDING_GIFTS_IDS));
  const known = new Set(Array.isArray(list) ? list : []);
  const ids = new Set(gifts.map(({ id }) => id));
  return ids.size !== known.size || [...ids].some((id) => !known.has(id));
}

/** A dismissed hint stays away until the end of the day. */
function* rest(key: ELocalStorageKeys) {
  yield* call(localStorageManager.setValue, key, dayjs().endOf('day').toDate().toUTCString());
}

function* isResting(key: ELocalStorageKeys) {
  const end = yield* call(localStorageManager.getValue, key);
  return Date.parse(end ?? '') > Date.now();
}
