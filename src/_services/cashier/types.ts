import type { Id } from '@/core/http/readers';
import type { CashData } from '@/core/init-data/records';
import { ERequestStatus } from '@/core/redux/requestStatus';
import type { CashierPayoutHint, Invoice, ScratchCards } from './records';

/** The cashier page's form as the page last reported it. */
export interface CashierForm {
  /** In whole units of `currency`. */
  amount?: number | null;
  currency?: string | null;
  select_menu?: 'deposit' | 'payout';
  [field: string]: unknown;
}

/** "one_click" offers only the player's saved payment methods. */
export type CashierMode = 'general' | 'one_click';

/** Message from the page to the app. */
export interface CashierMessage {
  action?: string;
  action_info?: CashierForm;
  contentLoad?: unknown;
  height?: unknown;
  /** "rn" if the page sends back one of the app's own messages. */
  initiator?: string;
}

/** "1" accepts a payout's commission, "0" cancels the payout. */
export type CommissionDecision = '0' | '1';

/** Times as "YYYY-MM-DD-HH", in the player's time zone. */
export interface HistoryRange {
  dateFrom?: string;
  dateTo?: string;
}

/** Loading metrics of the cashier page. */
export interface CashierSettings {
  /** Timestamp in ms. */
  cashierLoadStart: number;
  /** The last result that was reported to the server. null: none yet. */
  cashierLoadedSuccess: boolean | null;
  cashierLoadingTimeOver: boolean;
  // Not used yet.
  cashierLoadingTimeout: number | null;
  isUrlFetching: boolean;
}

export interface CryptoPaymentData {
  to: string;
  amount: string;
  decimals: number;
  smartContract: string;
  startTime: number;
  chainId: string;
  currency: string;
}

export interface CryptoStatistic {
  action: string;
  wallet: string;
  data: unknown;
}

export interface CashierState {
  cashierIframeUrl: CashData;
  cashierIframeUrlPlayer?: Id;
  /** Whether a response contained no `cash_key` or no URL. */
  cashierIframeUrlError: boolean;
  cashierIframeUrlStatus: ERequestStatus;
  cashierIframeUpdateData: CashierForm;
  cashierSettings: CashierSettings;
  /** Pending withdrawals. */
  cashierPayout: Invoice[];
  cashierPayoutStatus: ERequestStatus;
  cashierInvoices: Invoice[];
  cashierPendingInvoices: Invoice[];
  cashierTransactionHistoryStatus: ERequestStatus;
  cashierTransactionHistoryCacheRequestDate: HistoryRange;
  /** "fulfilled" once the page has reported that it is ready. */
  cashierIframeStatus: ERequestStatus;
  cashierLowMoney: boolean;
  cashierPayoutHint?: CashierPayoutHint;
  availableScratchcards?: ScratchCards;
  cashierNoOneClickFound: boolean;
  cryptoPaymentData: CryptoPaymentData | null;
  isMobileCardBonusOpen: boolean;
}

export const cashierState: CashierState = {
  cashierIframeUrl: {},
  cashierIframeUrlPlayer: undefined,
  cashierIframeUrlError: false,
  cashierIframeUrlStatus: ERequestStatus.INIT,
  // Until the page reports its form for the first time.
  cashierIframeUpdateData: {
    amount: null,
    amount_button_index: null,
    currency: null,
    custom_amount: null,
    height: 218,
    interface_mode: null,
    net_account: null,
    offset_top: 0,
    payment_system: 0,
    premium_sms: null,
    purse: null,
    remember_purse: null,
    select_menu: 'deposit',
    stored_purses: null,
    width: 660,
    wm_is_invoice: null,
    wm_purse_prefix: null,
    wmid: null,
  },
  cashierSettings: {
    cashierLoadStart: 0,
    cashierLoadedSuccess: null,
    cashierLoadingTimeOver: false,
    cashierLoadingTimeout: null,
    isUrlFetching: false,
  },
  cashierPayout: [],
  cashierPayoutStatus: ERequestStatus.INIT,
  cashierInvoices: [],
  cashierPendingInvoices: [],
  cashierTransactionHistoryStatus: ERequestStatus.INIT,
  cashierTransactionHistoryCacheRequestDate: { dateFrom: undefined, dateTo: undefined },
  cashierIframeStatus: ERequestStatus.INIT,
  cashierLowMoney: false,
  cashierPayoutHint: undefined,
  availableScratchcards: undefined,
  cashierNoOneClickFound: false,
  cryptoPaymentData: null,
  isMobileCardBonusOpen: false,
};

// `paid` is the payout's state: 0 is pending, -5 waits until the player accepts a commission.
export const isCancelable = ({ paid }: Invoice) => paid === 0;
export const waitsForCommission = ({ paid }: Invoice) => paid === -5;
