/*
 * Defines the Redux actions of the cashier: an enum with their type strings, and creators that
 * turn arguments into named payload fields. Sagas and reducers connect them: a `get` action starts
 * a request, and the matching `set` action carries the result to the store. Further groups deal
 * with messages to and from the cashier page, with metrics of its loading, and with `ws` events
 * about payments, bonuses and payouts. The creators hold little logic beyond default values and
 * renamed fields, so rules about order and repeated requests are kept elsewhere.
 */
import type { Id } from '@/core/http/readers';
import { defineAction } from '@/core/redux/defineAction';
import type { ERequestStatus } from '@/core/redux/requestStatus';
import type {
  CashierPayoutHint,
  FirstPayment,
  Invoice,
  MissingVerifications,
  Payment,
  PayoutCommission,
  PayoutDeclinedGames,
  PayoutWarnings,
  ScratchCards,
  TransactionHistory,
  WageredBonus,
} from './records';
import type {
  CashierForm,
  CashierMessage,
  CashierMode,
  CashierSettings,
  CommissionDecision,
  CryptoPaymentData,
  CryptoStatistic,
  HistoryRange,
} from './types';

/** Some names keep an unusual spelling, such as "SPEAD" and "TRANSITIONS". */
export enum ECashierActionTypes {
  /**
   * The strings are what reducers and sagas match on, so each must stay unique: with a shared
   * string, one action would also trigger the handlers of the other.
   */
  GET_CASHIER_IFRAME_URL = '@cashier/GET_CASHIER_IFRAME_URL',
  SET_CASHIER_IFRAME_URL = '@cashier/SET_CASHIER_IFRAME_URL',
  SET_CASHIER_IFRAME_URL_ERROR = '@cashier/SET_CASHIER_IFRAME_URL_ERROR',
  SET_CASHIER_IFRAME_URL_STATUS = '@cashier/SET_CASHIER_IFRAME_URL_STATUS',
  SET_CASHIER_OPENED = '@cashier/SET_CASHIER_OPENED',
  CLEAR_CASHIER_IFRAME_URL = '@cashier/CLEAR_CASHIER_IFRAME_URL',
  UPDATE_CASHIER_IFRAME_DATA = '@cashier/UPDATE_CASHIER_IFRAME_DATA',
  CLEAR_CASHIER_IFRAME_DATA = '@cashier/CLEAR_CASHIER_IFRAME_DATA',
  CHANGE_CASHIER_IFRAME_MODE = '@cashier/CHANGE_CASHIER_IFRAME_MODE',
  SET_CASHIER_IFRAME_INIT_STATUS = '@cashier/SET_CASHIER_IFRAME_INIT_STATUS',
  SET_CASHIER_SETTINGS = '@cashier/SET_CASHIER_SETTINGS',
  SET_DORVANE_CASHIER_LOADING_RESULT = '@cashier/SET_DORVANE_CASHIER_LOADING_RESULT',
  SET_DORVANE_CASHIER_LOADING_SPEAD = '@cashier/SET_DORVANE_CASHIER_LOADING_SPEAD',
  SET_CART_CASH_BONUS = '@cashier/SET_CART_CASH_BONUS',
  SET_CART_ADDITIONAL_BONUS = '@cashier/SET_CART_ADDITIONAL_BONUS',
  CASHIER_AMOUNT_CHANGED = '@cashier/CASHIER_AMOUNT_CHANGED',
  SHOW_CASHIER_AMOUNT_CHANGED_NOTIFICATION = '@cashier/SHOW_CASHIER_AMOUNT_CHANGED_NOTIFICATION',
  WS_CASHIER_PAYMENT = '@cashier/WS_CASHIER_PAYMENT',
  WS_CASHIER_FIRST_PAYMENT = '@cashier/WS_CASHIER_FIRST_PAYMENT',
  WS_CASHIER_LOW_MONEY = '@cashier/WS_CASHIER_LOW_MONEY',
  SET_FALSE_CASHIER_LOW_MONEY = '@cashier/SET_FALSE_CASHIER_LOW_MONEY',
  WS_CASHIER_OPEN_CASH = '@cashier/WS_CASHIER_OPEN_CASH',
  WS_CASHIER_BONUS_WAGERED = '@cashier/WS_CASHIER_BONUS_WAGERED',
  WS_CASHIER_BONUS_LOST = '@cashier/WS_CASHIER_BONUS_LOST',
  WS_CASHIER_INVOICE_COMMISSION_CONFIRMATION_REQUIRED = '@cashier/WS_CASHIER_INVOICE_COMMISSION_CONFIRMATION_REQUIRED',
  WS_CASHIER_PAYOUT_DECLINED_DUE_TO_ACTIVE_FREESPINS = '@cashier/WS_CASHIER_PAYOUT_DECLINED_DUE_TO_ACTIVE_FREESPINS',
  WS_CASHIER_PAYOUT_REQUEST_CHECK_USER = '@cashier/WS_CASHIER_PAYOUT_REQUEST_CHECK_USER',
  WS_CASHIER_PAYOUT_REQUEST_CHECK_USER_PROFILE = '@cashier/WS_CASHIER_PAYOUT_REQUEST_CHECK_USER_PROFILE',
  WS_CASHIER_PAYOUT_REQUEST_CHECK_USER_PROFILE_ON_THRESHOLD = '@cashier/WS_CASHIER_PAYOUT_REQUEST_CHECK_USER_PROFILE_ON_THRESHOLD',
  WS_CASHIER_UK_MOBILE_COMMERCE_PAYMENTS_ERROR = '@cashier/WS_CASHIER_UK_MOBILE_COMMERCE_PAYMENTS_ERROR',
  WS_CASHIER_CASHIER_POPUP_ERROR = '@cashier/WS_CASHIER_CASHIER_POPUP_ERROR',
  WS_CASHIER_PAYMENT_DECLINED_DUE_TO_ACTIVE_BONUS = '@cashier/WS_CASHIER_PAYMENT_DECLINED_DUE_TO_ACTIVE_BONUS',
  WS_CASHIER_PAYOUT_REQUEST_PURSE_CONFIRMATION_REQUIRED = '@cashier/WS_CASHIER_PAYOUT_REQUEST_PURSE_CONFIRMATION_REQUIRED',
  WS_CASHIER_INVOICE_CREATED = '@cashier/WS_CASHIER_INVOICE_CREATED',
  WS_CASHIER_INVOICE_CANCELED = '@cashier/WS_CASHIER_INVOICE_CANCELED',
  GET_CASHIER_PAYOUTS_LIST = '@cashier/GET_CASHIER_PAYOUTS_LIST',
  SET_CASHIER_PAYOUTS_LIST = '@cashier/SET_CASHIER_PAYOUTS_LIST',
  SET_CASHIER_PAYOUTS_LIST_STATUS = '@cashier/SET_CASHIER_PAYOUTS_LIST_STATUS',
  REMOVE_CASHIER_PAYOUTS_LIST = '@cashier/REMOVE_CASHIER_PAYOUTS_LIST',
  /**
   * A cancellation takes two actions: this one asks the server, and
   * `SET_CASHIER_CANCELING_PAYOUT_BY_ID` removes the payout once the server has agreed. If the
   * request fails, the payout stays in the list.
   */
  GET_CASHIER_CANCELING_PAYOUT_BY_ID = '@cashier/GET_CASHIER_CANCELING_PAYOUT_BY_ID',
  SET_CASHIER_CANCELING_PAYOUT_BY_ID = '@cashier/SET_CASHIER_CANCELING_PAYOUT_BY_ID',
  UPDATE_CASHIER_PAYOUT = '@cashier/UPDATE_CASHIER_PAYOUT',
  /**
   * The creators call the same data "transactions", so a search for one spelling doesn't find the
   * other.
   */
  GET_TRANSITIONS_HISTORY = '@cashier/GET_TRANSITIONS_HISTORY',
  SET_TRANSITIONS_HISTORY_STATUS = '@cashier/SET_TRANSITIONS_HISTORY_STATUS',
  SET_TRANSITIONS_HISTORY = '@cashier/SET_TRANSITIONS_HISTORY',
  GET_CASHIER_PAYOUT_HINT = '@cashier/GET_CASHIER_PAYOUT_HINT',
  SET_CASHIER_PAYOUT_HINT = '@cashier/SET_CASHIER_PAYOUT_HINT',
  CLEAR_CASHIER_PAYOUT_HINT = '@cashier/CLEAR_CASHIER_PAYOUT_HINT',
  GET_AVAILABLE_SCRATCHCARDS = '@cashier/GET_AVAILABLE_SCRATCHCARDS',
  SET_AVAILABLE_SCRATCHCARDS = '@cashier/SET_AVAILABLE_SCRATCHCARDS',
  SAVE_CRYPTO_STATISTIC = '@cashier/SAVE_CRYPTO_STATISTIC',
  SET_CRYPTO_PAYMENT_DATA = '@cashier/SET_CRYPTO_PAYMENT_DATA',
  CLEAR_CRYPTO_PAYMENT_DATA = '@cashier/CLEAR_CRYPTO_PAYMENT_DATA',
  SEND_TRANSACTION_DATA_TO_CASHIER = '@cashier/SEND_TRANSACTION_DATA_TO_CASHIER',
  SEND_TRANSACTION_ERROR_TO_CASHIER = '@cashier/SEND_TRANSACTION_ERROR_TO_CASHIER',
  /**
   * The two message types have opposite directions: `CASHIER_POST_MESSAGE_ACTION` is for a message
   * to the cashier page, `CASHIER_POST_MESSAGE_EVENT` for one that the page has posted.
   */
  CASHIER_POST_MESSAGE_ACTION = '@cashier/CASHIER_POST_MESSAGE_ACTION',
  CASHIER_POST_MESSAGE_EVENT = '@cashier/CASHIER_POST_MESSAGE_EVENT',
  SET_CASHIER_NO_ONE_CLICK_FOUND = '@cashier/SET_CASHIER_NO_ONE_CLICK_FOUND',
  DORVANE_METRIKA_START = '@cashier/DORVANE_METRIKA_START',
  DORVANE_METRIKA_RESULT_SEND = '@cashier/DORVANE_METRIKA_RESULT_SEND',
  DORVANE_METRIKA_SPEED_SEND = '@cashier/DORVANE_METRIKA_SPEED_SEND',
  SET_MOBILE_CARD_BONUS_OPEN = '@cashier/SET_MOBILE_CARD_BONUS_OPEN',
}

/**
 * Both fields are optional, but the object isn't, so the shortest call passes `{}`.
 * `CashierAPI.getCashierIframe` sends the mode "default" if it gets none.
 */
export const getCashierIframeAction = defineAction(
  ECashierActionTypes.GET_CASHIER_IFRAME_URL,
  ({ mode, theme }: { mode?: CashierMode; theme?: string }) => ({ mode, theme }),
);

/**
 * Here `status` is an `ERequestStatus`, so it can tell a running request from a finished one.
 */
export const setCashierIframeStatusAction = defineAction(
  ECashierActionTypes.SET_CASHIER_IFRAME_URL_STATUS,
  (status: ERequestStatus) => ({ status }),
);

/**
 * Here `status` is a plain boolean, although the field has the same name as in the action above. A
 * reducer can't handle both payloads alike.
 */
export const setCashierIframeUrlErrorAction = defineAction(
  ECashierActionTypes.SET_CASHIER_IFRAME_URL_ERROR,
  (status: boolean) => ({ status }),
);

/** @public Not used yet. */
export const clearCashierIframeAction = defineAction(ECashierActionTypes.CLEAR_CASHIER_IFRAME_URL);

/** Clears a cancelled registration through a bank, and the cashier URL that it used. */
export const clearTrustlyUserIdAction = defineAction('@registration/CLEAR_TRUSTLY_USER');

/**
 * Passes on a message from the cashier page. `{ contentLoad: true }` ends the measurement of the
 * load time, while an `action` such as "amount_change" or "menu_change" brings the current form in
 * `action_info`.
 */
export const cashierPostMessageEventAction = defineAction(
  ECashierActionTypes.CASHIER_POST_MESSAGE_EVENT,
  (data: CashierMessage) => ({ data }),
);

/**
 * Takes the form itself, without the `action` and `action_info` wrapper that a message from the
 * page has around it.
 */
export const updateCashierIframeAction = defineAction(
  ECashierActionTypes.UPDATE_CASHIER_IFRAME_DATA,
  (data: CashierForm) => ({ data }),
);

/**
 * Has no payload, so it can't name single fields to clear.
 */
export const clearCashierIframeDataAction = defineAction(ECashierActionTypes.CLEAR_CASHIER_IFRAME_DATA);

/**
 * Uses the same payload as `setCashierIframeStatusAction`, so the two differ in nothing but their
 * type. Mixing them up causes no type error.
 */
export const setCashierIframeInitStatusAction = defineAction(
  ECashierActionTypes.SET_CASHIER_IFRAME_INIT_STATUS,
  (status: ERequestStatus) => ({ status }),
);

/** Stores whether the player has no saved payment method for 1-click payments. */
export const setCashierNoOneClickFoundAction = defineAction(
  ECashierActionTypes.SET_CASHIER_NO_ONE_CLICK_FOUND,
  (status: boolean) => ({ status }),
);

/**
 * Says that the amount has changed but not to what, so a handler has to take the new value from
 * elsewhere, such as the store.
 */
export const cashierAmountChangedAction = defineAction(ECashierActionTypes.CASHIER_AMOUNT_CHANGED);

/** @public Not used yet. */
export const showCashierAmountChangedNotificationAction = defineAction(
  ECashierActionTypes.SHOW_CASHIER_AMOUNT_CHANGED_NOTIFICATION,
);

/** How long a message waits for the page to load, in ms. */
const WAIT_TIMEOUT = 5_000;

/** Has no effect yet: it is for a cashier in the app's own window, but the cashier runs in a web view. */
export const cashierPostMessageAction = defineAction(
  ECashierActionTypes.CASHIER_POST_MESSAGE_ACTION,
  (message: object, waitTimeout: number = WAIT_TIMEOUT) => ({ message, waitTimeout }),
);

/** @public Not used yet. */
export const updateCashierIframeModeAction = defineAction(
  ECashierActionTypes.CHANGE_CASHIER_IFRAME_MODE,
  (mode: CashierMode, waitTimeout: number = WAIT_TIMEOUT) => ({ mode, waitTimeout }),
);

/** Reports to the server that the player has opened the cashier. */
export const setCashierOpenedAction = defineAction(ECashierActionTypes.SET_CASHIER_OPENED);

/** Despite their name, the `settings` are metrics of the page's loading. */
export const setCashierSettingsAction = defineAction(
  ECashierActionTypes.SET_CASHIER_SETTINGS,
  (settings: Partial<CashierSettings>) => ({ settings }),
);

/** Starts measuring how long the cashier page takes to load. */
export const dorvaneMetrikaStartAction = defineAction(ECashierActionTypes.DORVANE_METRIKA_START);

/** `result` is whether the page has loaded in time. */
export const sendDorvaneMetrikaResultAction = defineAction(
  ECashierActionTypes.DORVANE_METRIKA_RESULT_SEND,
  (result: boolean) => ({ result }),
);

/** `speed` is the load time in seconds, with four decimals. */
export const sendDorvaneMetrikaSpeedAction = defineAction(
  ECashierActionTypes.DORVANE_METRIKA_SPEED_SEND,
  (speed: string, backgroundCashier: boolean) => ({ speed, backgroundCashier }),
);

/** @public Unused: `sendDorvaneMetrikaResultAction` is dispatched instead. */
export const setDorvaneCashierLoadingResultAction = defineAction(
  ECashierActionTypes.SET_DORVANE_CASHIER_LOADING_RESULT,
);

/** @public Unused: `sendDorvaneMetrikaSpeedAction` is dispatched instead. */
export const setDorvaneCashierLoadingSpeedAction = defineAction(ECashierActionTypes.SET_DORVANE_CASHIER_LOADING_SPEAD);

// Nothing starts crypto payments yet, since the app has no crypto wallet.

/** @public Not used yet. */
export const setCryptoPaymentDataAction = defineAction(
  ECashierActionTypes.SET_CRYPTO_PAYMENT_DATA,
  ({ startTime = Date.now(), ...payment }: Omit<CryptoPaymentData, 'startTime'> & { startTime?: number }) => ({
    ...payment,
    startTime,
  }),
);

/**
 * Needs no arguments, since it doesn't choose between several payments.
 */
export const clearCryptoPaymentDataAction = defineAction(ECashierActionTypes.CLEAR_CRYPTO_PAYMENT_DATA);

/** @public Not used yet. */
export const saveCryptoStatisticAction = defineAction(
  ECashierActionTypes.SAVE_CRYPTO_STATISTIC,
  ({ action, wallet, data }: CryptoStatistic) => ({ action, wallet, data }),
);

/** @public Not used yet. */
export const sendSuccessTransactionToCashierAction = defineAction(
  ECashierActionTypes.SEND_TRANSACTION_DATA_TO_CASHIER,
  (transaction: unknown, waitTimeout: number = WAIT_TIMEOUT) => ({ transaction, waitTimeout }),
);

/** @public Not used yet. */
export const sendErrorTransactionToCashierAction = defineAction(ECashierActionTypes.SEND_TRANSACTION_ERROR_TO_CASHIER);

/**
 * Requests the payouts. The player may sign out before the response arrives, and the tests expect
 * it to be dropped then, so that it can't fill the store of the next player.
 */
export const getPayoutsListAction = defineAction(ECashierActionTypes.GET_CASHIER_PAYOUTS_LIST);

/**
 * Brings the complete list, not an addition to it. Payouts that are absent from it count as gone:
 * if "a" and "b" both wait for a commission and the next list holds just "b", the question about
 * "a" gives way to the one about "b".
 */
export const setPayoutsListAction = defineAction(
  ECashierActionTypes.SET_CASHIER_PAYOUTS_LIST,
  (invoices: Invoice[]) => ({ invoices }),
);

/**
 * Travels apart from the list, so a new request can change the status without touching the payouts
 * that are already shown.
 */
export const setPayoutsListStatusAction = defineAction(
  ECashierActionTypes.SET_CASHIER_PAYOUTS_LIST_STATUS,
  (status: ERequestStatus) => ({ status }),
);

/**
 * The type says "REMOVE", but without an id it can't mean a single payout. To remove one, use
 * `setCancelingCashierPayoutById`.
 */
export const clearPayoutsListAction = defineAction(ECashierActionTypes.REMOVE_CASHIER_PAYOUTS_LIST);

/** Cancels a pending payout. */
export const getCancelingCashierPayoutById = defineAction(
  ECashierActionTypes.GET_CASHIER_CANCELING_PAYOUT_BY_ID,
  (id: Id) => ({ id }),
);

/** Removes a payout from the store. */
export const setCancelingCashierPayoutById = defineAction(
  ECashierActionTypes.SET_CASHIER_CANCELING_PAYOUT_BY_ID,
  (id: Id) => ({ id }),
  // A list that was requested before the cancellation may arrive after it, and still contain the payout.
  { reapplyAfterOlderResponses: true },
);

/** Accepts a payout's commission (`isConfirmed` "1"), or cancels the payout ("0"). */
export const updatePayoutAction = defineAction(
  ECashierActionTypes.UPDATE_CASHIER_PAYOUT,
  (id: Id, isConfirmed: CommissionDecision) => ({ id, isConfirmed }),
);

/**
 * Carries no currency, although `CashierAPI.getCashierPayoutHint` accepts one, so the handler has
 * to look it up.
 */
export const getPayoutHintAction = defineAction(ECashierActionTypes.GET_CASHIER_PAYOUT_HINT);

export const setPayoutHintAction = defineAction(
  ECashierActionTypes.SET_CASHIER_PAYOUT_HINT,
  (data: CashierPayoutHint) => ({ data }),
);

/**
 * May be dispatched while a hint is still being requested, for example when the screen unmounts.
 * The late response must not bring the hint back.
 */
export const clearPayoutHintAction = defineAction(ECashierActionTypes.CLEAR_CASHIER_PAYOUT_HINT);

/** Without dates, refetches the last requested date range. */
export const getTransactionsHistoryAction = defineAction(
  ECashierActionTypes.GET_TRANSITIONS_HISTORY,
  ({ dateFrom, dateTo }: HistoryRange = {}) => ({ dateFrom, dateTo }),
);

/**
 * Renames `pending_invoices` for the store and keeps the order of both lists. The store has the
 * newest invoice first, so a response with "a" and "b" ends up as "b" and "a", but that reversal
 * isn't done here.
 */
export const setTransactionsHistoryAction = defineAction(
  ECashierActionTypes.SET_TRANSITIONS_HISTORY,
  ({ pending_invoices, invoices }: TransactionHistory) => ({ pendingInvoices: pending_invoices, invoices }),
);

/**
 * Separate from the invoices, because a refetch of the same range leaves the old ones visible
 * while the status changes.
 */
export const setTransactionsHistoryStatus = defineAction(
  ECashierActionTypes.SET_TRANSITIONS_HISTORY_STATUS,
  (status: ERequestStatus) => ({ status }),
);

/** @public Not used yet. */
export const getAvailableScratchCardsAction = defineAction(ECashierActionTypes.GET_AVAILABLE_SCRATCHCARDS);

/**
 * `data` may be undefined, which is what `CashierAPI.getAvailableScratchCards` returns if the
 * response has no scratch cards.
 */
export const setAvailableScratchCardsAction = defineAction(
  ECashierActionTypes.SET_AVAILABLE_SCRATCHCARDS,
  (data?: ScratchCards) => ({ data }),
);

/**
 * A first payment has its own type string and its own record. Handlers of `wsCashierPayment` don't
 * run for it, so anything that both need must be wired to both.
 */
export const wsCashierFirstPayment = defineAction(
  ECashierActionTypes.WS_CASHIER_FIRST_PAYMENT,
  (data: FirstPayment) => ({ data }),
);

export const wsCashierPayment = defineAction(ECashierActionTypes.WS_CASHIER_PAYMENT, (data: Payment) => ({ data }));

/**
 * Carries no balance. `LowMoneyAlert` likewise shows a fixed text and needs nothing but its id.
 */
export const wsCashierLowMoney = defineAction(ECashierActionTypes.WS_CASHIER_LOW_MONEY);

/** @public Not used yet. */
export const setFalseCashierLowMoney = defineAction(ECashierActionTypes.SET_FALSE_CASHIER_LOW_MONEY);

/**
 * Has no payload, just like `wsCashierLowMoney`, but is a separate event: `OpenCashAlert` has
 * other words and another button label.
 */
export const wsCashierOpenCash = defineAction(ECashierActionTypes.WS_CASHIER_OPEN_CASH);

/**
 * Brings the amount together with its currency and language, which `BonusWageredAlert` needs to
 * format it.
 */
export const wsCashierBonusWagered = defineAction(
  ECashierActionTypes.WS_CASHIER_BONUS_WAGERED,
  (data: WageredBonus) => ({ data }),
);

/**
 * Unlike `wsCashierBonusWagered`, it doesn't say which amount is concerned.
 */
export const wsCashierBonusLost = defineAction(ECashierActionTypes.WS_CASHIER_BONUS_LOST);

/**
 * "Comission" has one "m" here but two in the type string, so search for both. The payload names
 * the payout in `invoice_id`, whereas an `Invoice` has `_id`. Two of these events in a row don't
 * open two questions: the second payout waits until the first is settled.
 */
export const wsCashierInvoiceComissionConfirmationRequired = defineAction(
  ECashierActionTypes.WS_CASHIER_INVOICE_COMMISSION_CONFIRMATION_REQUIRED,
  (data: PayoutCommission) => ({ data }),
);

export const wsCashierPayoutDeclinedDueToActiveFreespins = defineAction(
  ECashierActionTypes.WS_CASHIER_PAYOUT_DECLINED_DUE_TO_ACTIVE_FREESPINS,
  (data: PayoutDeclinedGames) => ({ data }),
);

/**
 * This and the next two actions concern similar checks but aren't interchangeable: this one brings
 * `PayoutWarnings`, the next one nothing, and the one with "OnThreshold" a `MissingVerifications`
 * record.
 */
export const wsCashierPayoutRequestCheckUser = defineAction(
  ECashierActionTypes.WS_CASHIER_PAYOUT_REQUEST_CHECK_USER,
  (data: PayoutWarnings) => ({ data }),
);

export const wsCashierPayoutRequestCheckUserProfile = defineAction(
  ECashierActionTypes.WS_CASHIER_PAYOUT_REQUEST_CHECK_USER_PROFILE,
);

/**
 * The payload is a `MissingVerifications` record, so a handler can tell the player what is needed,
 * which the action above doesn't allow.
 */
export const wsCashierPayoutRequestCheckUserProfileOnThreshold = defineAction(
  ECashierActionTypes.WS_CASHIER_PAYOUT_REQUEST_CHECK_USER_PROFILE_ON_THRESHOLD,
  (data: MissingVerifications) => ({ data }),
);

/**
 * Carries no details of the failed payment, and `UkMobileCommercePaymentsErrorAlert` shows a fixed
 * text.
 */
export const wsCashierUkMobileCommercePaymentsError = defineAction(
  ECashierActionTypes.WS_CASHIER_UK_MOBILE_COMMERCE_PAYMENTS_ERROR,
);

export const wsCashierCashierPopupError = defineAction(ECashierActionTypes.WS_CASHIER_CASHIER_POPUP_ERROR);

/**
 * Leads to a notice that stays until the list of active bonuses is empty. An update that still
 * contains a bonus leaves it open.
 */
export const wsCashierPaymentDeclinedDueToActiveBonus = defineAction(
  ECashierActionTypes.WS_CASHIER_PAYMENT_DECLINED_DUE_TO_ACTIVE_BONUS,
);

export const wsCashierPayoutRequestPurseConfirmationRequired = defineAction(
  ECashierActionTypes.WS_CASHIER_PAYOUT_REQUEST_PURSE_CONFIRMATION_REQUIRED,
);

/**
 * Doesn't say which invoice was created, so a handler that needs its data has to request it.
 */
export const wsCashierInvoiceCreated = defineAction(ECashierActionTypes.WS_CASHIER_INVOICE_CREATED);

/**
 * As with `wsCashierInvoiceCreated`, the invoice isn't named, so a handler can't remove a single
 * entry from this event alone.
 */
export const wsCashierInvoiceCanceled = defineAction(ECashierActionTypes.WS_CASHIER_INVOICE_CANCELED);
