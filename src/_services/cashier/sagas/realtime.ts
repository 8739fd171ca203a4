import { all, put, select } from 'typed-redux-saga';
import { refreshGiftsAction, showDialogAboutForgottenGiftsAction } from '@/_services/gifts/actions';
import { getActiveBonusesAction } from '@/_services/gifts/active-bonuses/actions';
import { EPromoModalNames, sagaPromoModalClose } from '@/_services/gifts/modals';
import { getUserInfo, getUserInfoPartialAction } from '@/_services/user/actions';
import { getLoggedUserCurrency, getUserId } from '@/_services/user/selectors';
import { EFeatureFlags } from '@/core/init-data/enums';
import {
  getCurrencySettingsSelector,
  getInitDataGtmEventsDataSelector,
  getInitDataLanguageSelector,
  getInitDataServicesSelector,
  getIsFeatureFlagEnableSelector,
  getIsMobileSelector,
} from '@/core/init-data/selectors';
import { AmountManager } from '@/core/locale/AmountManager';
import { trackGTM } from '@/core/marketingTrackers';
import { getParserValues } from '@/core/media/selectors';
import { go } from '@/core/saga/go';
import { takeEach } from '@/core/saga/watchers';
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
import { ECashierNotificationNames as notices, sagaCashierNotification } from '../notifications';
import { parseWSPayoutDeclinedGames } from '../parsers';
import { ESections } from '../types';
import { hideDepositNotice } from './depositNotice';

/** What the server tells of money, wherever the player is. */
export function* getCashierIframeWsSaga() {
  yield* takeEach(wsCashierPayment, welcomePayment);
  yield* takeEach(wsCashierFirstPayment, goOnToSection);
  yield* takeEach(wsCashierLowMoney, () => warn(notices.cashierLowMoneyAlert));
  yield* takeEach(wsCashierOpenCash, () => warn(notices.cashierOpenCashAlert));
  yield* takeEach(wsCashierBonusWagered, congratulate);
  yield* takeEach(wsCashierBonusLost, function* () {
    yield* put(getUserInfo());
  });

  yield* takeEach(wsCashierInvoiceCreated, function* () {
    yield* put(getPayoutsListAction());
  });
  yield* takeEach(wsCashierInvoiceCanceled, function* () {
    yield* put(getUserInfo());
    yield* put(getPayoutsListAction());
  });

  yield* takeEach(wsCashierInvoiceComissionConfirmationRequired, function* ({ data }) {
    const { invoice_id: _id, currency, payout_commission_amount } = data;
    const payout = { _id, currency, payout_commission_amount };
    yield* put(sagaCashierModal(modals.cashierPayoutCommissionConfirmation, payout));
  });
  yield* takeEach(wsCashierPayoutDeclinedDueToActiveFreespins, showFreeSpins);
  yield* takeEach(wsCashierPayoutRequestCheckUser, showWarnings);
  yield* takeEach(wsCashierPayoutRequestCheckUserProfile, function* () {
    if (!(yield* isOn(EFeatureFlags.T2382_CHECK_PROFILE_IN_PAYOUT))) return;
    yield* put(sagaCashierModal(modals.cashierPayoutRequestCheckUserProfile));
  });
  yield* takeEach(wsCashierPayoutRequestPurseConfirmationRequired, function* () {
    if (!(yield* isOn(EFeatureFlags.T2382_CHECK_PROFILE_IN_PAYOUT))) return;
    yield* put(sagaCashierModal(modals.cashierPayoutRequestPurseConfirmationRequired));
  });
  yield* takeEach(wsCashierPayoutRequestCheckUserProfileOnThreshold, function* ({ data }) {
    if (!(yield* isOn(EFeatureFlags.ACT_10688_THRESHOLD_CHECK))) return;
    yield* put(sagaCashierModal(modals.cashierPayoutRequestCheckUserProfileOnThreshold, data));
  });

  yield* takeEach(wsCashierUkMobileCommercePaymentsError, () => refuse(notices.cashierUkMobileCommercePaymentsError));
  yield* takeEach(wsCashierCashierPopupError, () => refuse(notices.cashierPopupErrorAlert));
  yield* takeEach(wsCashierPaymentDeclinedDueToActiveBonus, function* () {
    const untilClosed = { delay: Number.POSITIVE_INFINITY, showOnAllPages: true };
    yield* put(sagaCashierNotification(notices.payoutWithActiveBonusAlert, { status: 'error', ...untilClosed }));
  });
}

function* warn(notice: typeof notices.cashierLowMoneyAlert) {
  yield* put(sagaCashierNotification(notice, { status: 'warning' }));
}

function* refuse(notice: typeof notices.cashierPopupErrorAlert) {
  yield* put(sagaCashierNotification(notice, { status: 'error' }));
}

function* isOn(flag: EFeatureFlags) {
  return yield* select(getIsFeatureFlagEnableSelector(flag));
}

/** A deposit also changes the gifts that waited for it and the bonuses that it brings. */
function* welcomePayment({ data }: ReturnType<typeof wsCashierPayment>) {
  yield* all([
    put(getUserInfoPartialAction(['current_bonus_amount'])),
    put(refreshGiftsAction()),
    put(showDialogAboutForgottenGiftsAction(true)),
    put(getActiveBonusesAction()),
  ]);
  yield* hideDepositNotice();

  const payment = {
    value: data.amount,
    currency: data.currency || (yield* select(getLoggedUserCurrency)),
    currencySettings: yield* select(getCurrencySettingsSelector),
  };
  const lang = yield* select(getInitDataLanguageSelector);
  const settings = { depositAmount: AmountManager.getIntNumberFormat({ ...payment, lang }), tickets: data.tickets };
  yield* put(sagaCashierNotification(notices.cashierPaymentAlert, { status: 'warning', settings }));

  const events = yield* select(getInitDataGtmEventsDataSelector);
  if (!events?.allow_data) return;
  const userId = yield* select(getUserId);
  const amount = AmountManager.getIntNumberFormat({ ...payment, lang: 'en', onlyValue: true }).replaceAll(',', '');
  trackGTM(data.is_first_deposit ? events.first_deposit : events.deposit, userId || undefined, data.currency, amount);
}

/** Leads to where the player wanted to spend the first deposit. */
function* goOnToSection({
  data: { redirect_section: section, redirect_bt_path },
}: ReturnType<typeof wsCashierFirstPayment>) {
  if (!section) return;
  const { casino, livedealers, sport, finance } = (yield* select(getInitDataServicesSelector)) ?? {};
  const urls: Record<ESections, string | undefined> = {
    [ESections.CASINO]: casino?.url,
    [ESections.LIVEDEALERS]: livedealers?.url,
    [ESections.SPORT]: sport?.url && sport.url + (redirect_bt_path || '/'),
    [ESections.FINANCE]: finance?.url,
  };
  yield* go(urls[section] || '/');
}

function* congratulate({ data }: ReturnType<typeof wsCashierBonusWagered>) {
  if (data.btr) {
    yield* put(getActiveBonusesAction());
    yield* put(getUserInfoPartialAction(['current_bonus_amount']));
  }
  yield* put(sagaPromoModalClose(EPromoModalNames.giftDetails));
  yield* put(sagaCashierNotification(notices.cashierBonusWageredAlert, { status: 'warning', settings: { ...data } }));
}

function* showFreeSpins({ data }: ReturnType<typeof wsCashierPayoutDeclinedDueToActiveFreespins>) {
  if (!data.games_data) return;
  const isMobile = Boolean(yield* select(getIsMobileSelector));
  const games = parseWSPayoutDeclinedGames(data.games_data, isMobile, ...(yield* select(getParserValues)));
  yield* put(sagaCashierModal(modals.cashierPayoutDeclinedDueToActiveFreespins, { success: data.success, games }));
}

function* showWarnings({ data }: ReturnType<typeof wsCashierPayoutRequestCheckUser>) {
  if (!(yield* isOn(EFeatureFlags.T2049_PAYOUT_REQUEST)) || !data.warnings?.length) return;
  // Only in Russian a missing phone number is worth a window of its own.
  const isPhoneAlone = data.warnings.length === 1 && data.warnings[0] === 'NO_CONFIRMED_PHONES';
  if (isPhoneAlone && (yield* select(getInitDataLanguageSelector)) !== 'ru') return;
  yield* put(sagaCashierModal(modals.cashierPayoutRequestCheckUser, data));
}
