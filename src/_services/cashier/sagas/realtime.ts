/*
 * Turns the cashier's realtime events into store updates, notifications, modals and navigation.
 * One root saga registers a watcher for each action, and the matching worker reads what it needs
 * from the store with `select` and responds with `put`. The workers don't call one another and
 * keep no state of their own; they share a few helpers for plain notices and feature flags.
 * Several events only request fresh data, so what the player sees then depends on the sagas that
 * handle those requests.
 */
import { all, put, select } from 'typed-redux-saga';
import { refreshGiftsAction, showDialogAboutForgottenGiftsAction } from '@/_services/gifts/actions';
import { getActiveBonusesAction, setActiveBonusesAction } from '@/_services/gifts/active-bonuses/actions';
import { EPromoModalNames, sagaPromoModalClose } from '@/_services/gifts/modals';
import { getUserInfo } from '@/_services/user/actions';
import { getLoggedUserCurrency, getUserId } from '@/_services/user/selectors';
import { ELanguage } from '@/core/init-data/codes';
import { EFeatureFlags } from '@/core/init-data/enums';
import {
  getCurrencySettingsSelector,
  getInitDataGtmEventsDataSelector,
  getInitDataLanguageSelector,
  getInitDataServicesSelector,
  getIsFeatureFlagEnableSelector,
  getIsMobileSelector,
} from '@/core/init-data/selectors';
import { AmountManager } from '@/core/language/AmountManager';
import { trackGTM } from '@/core/marketingTrackers';
import { getMediaSettings } from '@/core/media/selectors';
import { go } from '@/core/routing/history';
import { takeEach } from '@/core/saga/watchers';
import type { NotificationName } from '@/system/notifications/types';
import {
  getPayoutsListAction,
  wsCashierBonusLost,
  wsCashierBonusWagered,
  wsCashierCashierPopupError,
  wsCashierFirstPayment,
  wsCashierInvoiceCanceled,
  wsCashierInvoiceComissionConfirmationRequired,
  wsCashierInvoiceCreated,
  wsCashierLowMoney,
  wsCashierOpenCash,
  wsCashierPayment,
  wsCashierPaymentDeclinedDueToActiveBonus,
  wsCashierPayoutDeclinedDueToActiveFreespins,
  wsCashierPayoutRequestCheckUser,
  wsCashierPayoutRequestCheckUserProfile,
  wsCashierPayoutRequestCheckUserProfileOnThreshold,
  wsCashierPayoutRequestPurseConfirmationRequired,
  wsCashierUkMobileCommercePaymentsError,
} from '../actions';
import { ECashierModalNames as modals, sagaCashierModal } from '../modals';
import {
  ECashierNotificationNames as notices,
  sagaCashierNotification,
  sagaCashierNotificationClose,
} from '../notifications';
import { parseWSPayoutDeclinedGames } from '../parsers';
import { ESections } from '../records';
import { hideRequiredAmountNotice } from './depositNotice';

/** Handles the realtime events about payments and payouts. */
export function* getCashierIframeWsSaga() {
  yield* takeEach(wsCashierPayment, wsCashierPaymentWorker);
  yield* takeEach(wsCashierFirstPayment, wsCashierFirstPaymentWorker);
  yield* takeEach(wsCashierLowMoney, wsCashierLowMoneyWorker);
  yield* takeEach(wsCashierOpenCash, wsCashierOpenCashWorker);
  yield* takeEach(wsCashierBonusWagered, wsCashierBonusWageredWorker);
  yield* takeEach(wsCashierBonusLost, wsCashierBonusLostWorker);
  yield* takeEach(wsCashierInvoiceCreated, wsCashierInvoiceCreatedWorker);
  yield* takeEach(wsCashierInvoiceCanceled, wsCashierInvoiceCanceledWorker);
  // The saga for missed commission requests in `payouts.ts` watches this event too. That one
  // records the payout as prompted and refetches the list, while the worker here opens the modal
  // from the event's own data.
  yield* takeEach(wsCashierInvoiceComissionConfirmationRequired, wsCashierInvoiceComissionConfirmationRequiredWorker);
  yield* takeEach(wsCashierPayoutDeclinedDueToActiveFreespins, wsCashierPayoutDeclinedDueToActiveFreespinsWorker);
  yield* takeEach(wsCashierPayoutRequestCheckUser, wsCashierPayoutRequestCheckUserWorker);
  yield* takeEach(wsCashierPayoutRequestCheckUserProfile, wsCashierPayoutRequestCheckUserProfileWorker);
  yield* takeEach(
    wsCashierPayoutRequestPurseConfirmationRequired,
    wsCashierPayoutRequestPurseConfirmationRequiredWorker,
  );
  yield* takeEach(
    wsCashierPayoutRequestCheckUserProfileOnThreshold,
    wsCashierPayoutRequestCheckUserProfileOnThresholdWorker,
  );
  yield* takeEach(wsCashierUkMobileCommercePaymentsError, wsCashierUkMobileCommercePaymentsErrorWorker);
  yield* takeEach(wsCashierCashierPopupError, wsCashierCashierPopupErrorWorker);
  yield* takeEach(wsCashierPaymentDeclinedDueToActiveBonus, wsCashierPaymentDeclinedDueToActiveBonusWorker);
  // Runs whenever a list of active bonuses is set, whichever request led to it, so the notice can
  // go away without a further cashier event.
  yield* takeEach(setActiveBonusesAction, hideActiveBonusNotice);
}

/**
 * For notices without settings. Workers that pass settings build the notification themselves.
 */
function* showWarning(notice: NotificationName) {
  yield* put(sagaCashierNotification(notice, { status: 'warning' }));
}

function* showError(notice: NotificationName) {
  yield* put(sagaCashierNotification(notice, { status: 'error', isUrgent: true }));
}

/**
 * Callers need `yield*` here. Without it, they would test the generator object, which is always
 * truthy, and a disabled flag would no longer stop them.
 */
function* isFlagEnabled(flag: EFeatureFlags) {
  return yield* select(getIsFeatureFlagEnableSelector(flag));
}

/**
 * Refreshes gifts and bonuses, then shows the notice, then reports to analytics. Analytics must
 * stay last, because its check ends the worker.
 */
function* wsCashierPaymentWorker({ data }: ReturnType<typeof wsCashierPayment>) {
  const afterSetGifts = true;
  yield* all([
    put(refreshGiftsAction()),
    put(showDialogAboutForgottenGiftsAction(afterSetGifts)),
    put(getActiveBonusesAction()),
  ]);
  yield* hideRequiredAmountNotice();

  // An event without a currency is shown in the player's own currency. The fallback applies only
  // to formatting: the analytics call below still passes `data.currency` unchanged.
  const payment = {
    value: data.amount,
    currency: data.currency || (yield* select(getLoggedUserCurrency)),
    currencySettings: yield* select(getCurrencySettingsSelector),
  };
  const lang = yield* select(getInitDataLanguageSelector);
  const settings = {
    depositAmount: AmountManager.getIntNumberFormat({ ...payment, lang }),
    tickets: data.tickets,
  };
  // The cashier shows its success notices in the colour of a "warning".
  yield* put(sagaCashierNotification(notices.cashierPaymentAlert, { status: 'warning', settings }));

  const events = yield* select(getInitDataGtmEventsDataSelector);
  // Without analytics settings, or when they don't allow data, nothing is tracked. The player has
  // already seen the notice by then.
  if (!events?.allow_data) return;
  const userId = yield* select(getUserId);
  const event = data.is_first_deposit ? events.first_deposit : events.deposit;
  // Analytics expects the currency as it was sent, and a number without thousands separators.
  const englishAmount = AmountManager.getIntNumberFormat({ ...payment, lang: ELanguage.EN, onlyValue: true });
  // Removes every comma, not just the first: "1,234,567" becomes "1234567".
  trackGTM(event, userId || undefined, data.currency, englishAmount.replaceAll(',', ''));
}

function* wsCashierFirstPaymentWorker({
  data: { redirect_section: section, redirect_bt_path },
}: ReturnType<typeof wsCashierFirstPayment>) {
  // A first payment without a section leaves the player on the current page.
  if (!section) return;
  const { casino, livedealers, sport, finance } = (yield* select(getInitDataServicesSelector)) ?? {};
  // Only sport takes a path from the event: a url of "/sport" with the path "/live" gives
  // "/sport/live", and without a path "/sport/". The `&&` keeps a missing sport url falsy, where
  // plain concatenation would produce the text "undefined/".
  const urls: Record<ESections, string | undefined> = {
    [ESections.CASINO]: casino?.url,
    [ESections.LIVEDEALERS]: livedealers?.url,
    [ESections.SPORT]: sport?.url && sport.url + (redirect_bt_path || '/'),
    [ESections.FINANCE]: finance?.url,
  };
  // A section whose service has no url leads to the home page.
  go(urls[section] || '/');
}

/**
 * An arrow function can't be a generator, so this returns the one made by `showWarning` for the
 * watcher to run.
 */
const wsCashierLowMoneyWorker = () => showWarning(notices.cashierLowMoneyAlert);

const wsCashierOpenCashWorker = () => showWarning(notices.cashierOpenCashAlert);

/**
 * Bonuses are requested again only if the event names one, but the gift modal closes and the
 * notice appears either way.
 */
function* wsCashierBonusWageredWorker({ data }: ReturnType<typeof wsCashierBonusWagered>) {
  // `btr` is the id of the wagered bonus.
  if (data.btr) yield* put(getActiveBonusesAction());
  yield* put(sagaPromoModalClose(EPromoModalNames.giftDetails));
  yield* put(sagaCashierNotification(notices.cashierBonusWageredAlert, { status: 'warning', settings: { ...data } }));
}

function* wsCashierBonusLostWorker() {
  yield* put(getUserInfo());
}

function* wsCashierInvoiceCreatedWorker() {
  yield* put(getPayoutsListAction());
}

/**
 * Unlike a newly created invoice, a cancelled one also requests the user's info, not just the
 * payouts list.
 */
function* wsCashierInvoiceCanceledWorker() {
  yield* put(getUserInfo());
  yield* put(getPayoutsListAction());
}

function* wsCashierInvoiceComissionConfirmationRequiredWorker({
  data: { invoice_id: _id, currency, payout_commission_amount },
}: ReturnType<typeof wsCashierInvoiceComissionConfirmationRequired>) {
  // The id is renamed to `_id` because `payouts.ts` reads that field from the modal's settings.
  // Under another name, it couldn't tell which payout the modal shows, and so couldn't close it.
  const payout = { _id, currency, payout_commission_amount };
  yield* put(sagaCashierModal(modals.cashierPayoutCommissionConfirmation, payout));
}

function* wsCashierPayoutDeclinedDueToActiveFreespinsWorker({
  data,
}: ReturnType<typeof wsCashierPayoutDeclinedDueToActiveFreespins>) {
  // The modal is about the games that block the payout, so without them it doesn't open.
  if (!data.games_data) return;
  const isMobile = yield* select(getIsMobileSelector);
  const { mediaUrl, layoutVersion, sportUrl } = yield* select(getMediaSettings);
  const games = parseWSPayoutDeclinedGames(data.games_data, isMobile, mediaUrl, layoutVersion, sportUrl);
  yield* put(sagaCashierModal(modals.cashierPayoutDeclinedDueToActiveFreespins, { success: data.success, games }));
}

function* wsCashierPayoutRequestCheckUserWorker({ data }: ReturnType<typeof wsCashierPayoutRequestCheckUser>) {
  if (!(yield* isFlagEnabled(EFeatureFlags.T2049_PAYOUT_REQUEST)) || !data.warnings.length) return;
  // A missing phone confirmation on its own opens the modal only in Russian. For example,
  // `['NO_CONFIRMED_PHONES']` is ignored in English, but the same warning together with a second
  // one opens the modal in every language.
  const isOnlyPhoneMissing = data.warnings.length === 1 && data.warnings[0] === 'NO_CONFIRMED_PHONES';
  if (isOnlyPhoneMissing && (yield* select(getInitDataLanguageSelector)) !== ELanguage.RU) return;
  yield* put(sagaCashierModal(modals.cashierPayoutRequestCheckUser, data));
}

function* wsCashierPayoutRequestCheckUserProfileWorker() {
  if (!(yield* isFlagEnabled(EFeatureFlags.T2382_CHECK_PROFILE_IN_PAYOUT))) return;
  yield* put(sagaCashierModal(modals.cashierPayoutRequestCheckUserProfile));
}

/**
 * Depends on the same flag as the profile check above, so the two modals are switched on and off
 * together.
 */
function* wsCashierPayoutRequestPurseConfirmationRequiredWorker() {
  if (!(yield* isFlagEnabled(EFeatureFlags.T2382_CHECK_PROFILE_IN_PAYOUT))) return;
  yield* put(sagaCashierModal(modals.cashierPayoutRequestPurseConfirmationRequired));
}

function* wsCashierPayoutRequestCheckUserProfileOnThresholdWorker({
  data,
}: ReturnType<typeof wsCashierPayoutRequestCheckUserProfileOnThreshold>) {
  if (!(yield* isFlagEnabled(EFeatureFlags.ACT_10688_THRESHOLD_CHECK))) return;
  yield* put(sagaCashierModal(modals.cashierPayoutRequestCheckUserProfileOnThreshold, data));
}

const wsCashierUkMobileCommercePaymentsErrorWorker = () => showError(notices.cashierUkMobileCommercePaymentsError);

const wsCashierCashierPopupErrorWorker = () => showError(notices.cashierPopupErrorAlert);

/** Despite the event's name, the declined payment is a payout. */
function* wsCashierPaymentDeclinedDueToActiveBonusWorker() {
  // An infinite delay means that no timer removes the notice. It stays until it is closed, for
  // instance by `hideActiveBonusNotice`.
  const untilClosed = Number.POSITIVE_INFINITY;
  const options = { status: 'error', delay: untilClosed, showOnAllPages: true } as const;
  yield* put(sagaCashierNotification(notices.payoutWithActiveBonusAlert, options));
}

function* hideActiveBonusNotice({ bonuses }: ReturnType<typeof setActiveBonusesAction>) {
  // One remaining bonus is enough to keep the notice; only an empty list closes it.
  if (!bonuses.length) yield* put(sagaCashierNotificationClose(notices.payoutWithActiveBonusAlert));
}
