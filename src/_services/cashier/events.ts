/*
 * Links the names of the cashier's realtime events to the Redux actions that they cause. Seven
 * events first pass their data through a reader from `./records`, while the rest map straight to
 * an action. `feature.ts` hands the finished map to the app as `signedInOnlyEvents`, so a new
 * event needs both an enum member and a map entry here.
 */
import { type EventActionMap, event, eventWithOptionalData } from '@/core/realtime/types';
import {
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
} from './actions';
import {
  firstPayment,
  missingVerifications,
  payment,
  payoutCommission,
  payoutDeclinedGames,
  payoutWarnings,
  wageredBonus,
} from './records';

/**
 * The values, not the member names, become the keys of the map, so after a change to a string the
 * event with the old name no longer matches. For example, `CASHIER_LOW_MONEY` gives the key
 * `low_money`. Each member has an entry in the map below.
 */
export enum CashierWebsocketEvent {
  CASHIER_FIRST_PAYMENT = 'first_payment',
  CASHIER_PAYMENT = 'payment',
  CASHIER_LOW_MONEY = 'low_money',
  CASHIER_OPEN_CASH = 'open_cash',
  CASHIER_BONUS_WAGERED = 'bonus_wagered',
  CASHIER_BONUS_LOST = 'bonus_lost',
  /**
   * Despite `invoice` in the name, the data goes through the `payoutCommission` reader.
   */
  CASHIER_INVOICE_COMMISSION_CONFIRMATION_REQUIRED = 'invoice_commission_confirmation_required',
  /**
   * Carries data for the `payoutDeclinedGames` reader, unlike the similar
   * `payment_declined_due_to_active_bonus`, which maps to its action without a reader.
   */
  CASHIER_PAYOUT_DECLINED_DUE_TO_ACTIVE_FREESPINS = 'payout_declined_due_to_active_freespins',
  CASHIER_PAYOUT_REQUEST_CHECK_USER = 'payout_request_check_user',
  CASHIER_PAYOUT_REQUEST_CHECK_USER_PROFILE = 'payout_request_check_user_profile',
  /**
   * The one event here with optional data: it may arrive without the missing verifications, so its
   * action must cope with having none. The plain profile check above has no reader at all.
   */
  CASHIER_PAYOUT_REQUEST_CHECK_USER_PROFILE_ON_THRESHOLD = 'payout_request_check_user_profile_on_threshold',
  CASHIER_UK_MOBILE_COMMERCE_PAYMENTS_ERROR = 'uk_mobile_commerce_payments_error',
  /**
   * `CASHIER` appears twice because the event's own name begins with it, after the prefix that
   * each member has.
   */
  CASHIER_CASHIER_POPUP_ERROR = 'cashier_popup_error',
  CASHIER_PAYMENT_DECLINED_DUE_TO_ACTIVE_BONUS = 'payment_declined_due_to_active_bonus',
  CASHIER_PAYOUT_REQUEST_PURSE_CONFIRMATION_REQUIRED = 'payout_request_purse_confirmation_required',
  CASHIER_INVOICE_CREATED = 'invoice_created',
  CASHIER_INVOICE_CANCELED = 'invoice_canceled',
}

/** The action for each realtime event. `event` adds a reader for the event's data. */
export const cashierEventActionMap: EventActionMap = {
  [CashierWebsocketEvent.CASHIER_FIRST_PAYMENT]: event(firstPayment, wsCashierFirstPayment),
  [CashierWebsocketEvent.CASHIER_PAYMENT]: event(payment, wsCashierPayment),
  [CashierWebsocketEvent.CASHIER_LOW_MONEY]: wsCashierLowMoney,
  [CashierWebsocketEvent.CASHIER_OPEN_CASH]: wsCashierOpenCash,
  [CashierWebsocketEvent.CASHIER_BONUS_WAGERED]: event(wageredBonus, wsCashierBonusWagered),
  [CashierWebsocketEvent.CASHIER_BONUS_LOST]: wsCashierBonusLost,
  [CashierWebsocketEvent.CASHIER_INVOICE_COMMISSION_CONFIRMATION_REQUIRED]: event(
    payoutCommission,
    wsCashierInvoiceComissionConfirmationRequired,
  ),
  [CashierWebsocketEvent.CASHIER_PAYOUT_DECLINED_DUE_TO_ACTIVE_FREESPINS]: event(
    payoutDeclinedGames,
    wsCashierPayoutDeclinedDueToActiveFreespins,
  ),
  [CashierWebsocketEvent.CASHIER_PAYOUT_REQUEST_CHECK_USER]: event(payoutWarnings, wsCashierPayoutRequestCheckUser),
  [CashierWebsocketEvent.CASHIER_PAYOUT_REQUEST_CHECK_USER_PROFILE]: wsCashierPayoutRequestCheckUserProfile,
  [CashierWebsocketEvent.CASHIER_PAYOUT_REQUEST_CHECK_USER_PROFILE_ON_THRESHOLD]: eventWithOptionalData(
    missingVerifications,
    wsCashierPayoutRequestCheckUserProfileOnThreshold,
  ),
  [CashierWebsocketEvent.CASHIER_UK_MOBILE_COMMERCE_PAYMENTS_ERROR]: wsCashierUkMobileCommercePaymentsError,
  [CashierWebsocketEvent.CASHIER_CASHIER_POPUP_ERROR]: wsCashierCashierPopupError,
  [CashierWebsocketEvent.CASHIER_PAYMENT_DECLINED_DUE_TO_ACTIVE_BONUS]: wsCashierPaymentDeclinedDueToActiveBonus,
  [CashierWebsocketEvent.CASHIER_PAYOUT_REQUEST_PURSE_CONFIRMATION_REQUIRED]:
    wsCashierPayoutRequestPurseConfirmationRequired,
  [CashierWebsocketEvent.CASHIER_INVOICE_CREATED]: wsCashierInvoiceCreated,
  [CashierWebsocketEvent.CASHIER_INVOICE_CANCELED]: wsCashierInvoiceCanceled,
};
