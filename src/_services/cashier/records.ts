import { serverGame } from '@/_services/games/records';
import {
  byKey,
  flag,
  id,
  list,
  number,
  optional,
  type Read,
  record,
  required,
  text,
  unchecked,
} from '@/core/http/readers';

// Amounts are in hundredths of the currency's unit.

/** One deposit or withdrawal. */
export const invoice = record({
  /** Empty for finished transactions. */
  _id: id(),
  /** Starts with the day as "DD.MM.YYYY". */
  date: text(''),
  amount: number(0),
  currency: text(''),
  customer_purse: text(''),
  /** 0: can still be cancelled. -5: waits until the player accepts the commission. */
  paid: number(0),
  payment_icon: optional(list(record({ payment_icon: text('') }))),
  /** "payin" is a deposit, anything else a withdrawal. */
  type: optional(text()),
  payout_commission_amount: optional(number()),
});
export type Invoice = Read<typeof invoice>;

export const transactionHistory = record({ pending_invoices: list(invoice), invoices: list(invoice) });
export type TransactionHistory = Read<typeof transactionHistory>;

export const payoutHint = record({
  currency: optional(text()),
  errors: optional(
    record({
      active_bonusbalance: optional(number()),
      user_docs: optional(list(text())),
      allowed_docs: optional(list(text())),
      purses_confirmation_required: optional(flag()),
    }),
  ),
  warnings: optional(
    record({
      low_balance: optional(record({ user_balance: number(0), min_withdrawal_value: number(0) })),
      turnover_not_enough: optional(record({ bets_left: number(0), commission_percent: number(0) })),
      next_payout_with_commission: optional(flag()),
    }),
  ),
  success: optional(
    record({
      withdrawal_sum: optional(number()),
      /** "hours:minutes:seconds". */
      payout_median_time: optional(text()),
    }),
  ),
  gifts_to_cancel: optional(list(record({ title: text('') }))),
});
export type CashierPayoutHint = Read<typeof payoutHint>;

/** Kept as received, since no screen uses the fields. */
export const scratchCards = record({ deps: unchecked(), start_date: unchecked(), end_date: unchecked() });
export type ScratchCards = Read<typeof scratchCards>;

export const payment = record({
  amount: number(0),
  currency: optional(text()),
  tickets: optional(number()),
  is_first_deposit: optional(flag()),
});
export type Payment = Read<typeof payment>;

export enum ESections {
  SPORT = 'sport',
  CASINO = 'casino',
  LIVEDEALERS = 'livedealers',
  FINANCE = 'finance',
}

/** The section that the player came from to make the first deposit. */
export const firstPayment = record({
  redirect_section: optional(text<ESections>()),
  redirect_bt_path: optional(text()),
});
export type FirstPayment = Read<typeof firstPayment>;

export const wageredBonus = record({
  amount: number(0),
  currency: text(''),
  lang: optional(text()),
  /** Id of the bonus. */
  btr: optional(id()),
});
export type WageredBonus = Read<typeof wageredBonus>;

export const payoutCommission = record({
  invoice_id: required(id()),
  currency: text(''),
  payout_commission_amount: number(0),
});
export type PayoutCommission = Read<typeof payoutCommission>;

/** The games whose free spins block a payout. */
export const payoutDeclinedGames = record({
  success: flag(false),
  games_data: optional(byKey(list(serverGame))),
});
export type PayoutDeclinedGames = Read<typeof payoutDeclinedGames>;

/** Codes of the reasons why a payout may be declined, and details by code. */
export const payoutWarnings = record({ warnings: list(text()), warnings_info: byKey(text()) });
export type PayoutWarnings = Read<typeof payoutWarnings>;

/** Codes of the verifications that a payout needs, and the payment methods to verify. */
export const missingVerifications = record({ user_docs: list(text()), purses_list: list(text()) });
export type MissingVerifications = Read<typeof missingVerifications>;
