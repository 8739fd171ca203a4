/*
 * Sends the cashier's requests and checks the responses with record readers. The methods translate
 * the app's names into the server's, such as `dateFrom` into `date_from`. Those that need data
 * back use `get` or `post` with a reader, while `send` serves requests without a result to read.
 */
import { ServerErrorException } from '@/core/http/exceptions';
import { flag, type Id, list, optional, record, required } from '@/core/http/readers';
import type { ResponseOptions, ServerResponse } from '@/core/http/response';
import { ServerApi } from '@/core/http/ServerApi';
import { setSearchProps } from '@/core/http/searchProps';
import { cashData } from '@/core/init-data/records';
import { invoice, payoutHint, scratchCards, transactionHistory } from './records';
import type { CashierMode, CommissionDecision, CryptoStatistic, HistoryRange } from './types';

interface PageRequest {
  mode?: CashierMode;
  theme?: string;
  chosenCurrency?: string;
}

/** Requests that send statistics count as read-only, since they change none of the player's data. */
const statisticsOptions: ResponseOptions = { expects: 'noError', isReadOnly: true };

export class CashierAPI extends ServerApi {
  /**
   * Because of `||`, an empty mode is replaced as well as a missing one.
   */
  getCashierIframe({ mode, theme, chosenCurrency }: PageRequest) {
    const body = { mode: mode || 'default', chosen_currency: chosenCurrency, theme };
    return this.post('/jsapi/cash/url', body, cashData);
  }

  setCashierOpened() {
    return this.send('/jsapi/cash/opened', {}, statisticsOptions);
  }

  setDorvaneCashierLoadingResult(result: boolean) {
    return this.send('/jsapi/check_cashier/result/', { result }, statisticsOptions);
  }

  setDorvaneCashierLoadingSpeed(result: string, backgroundCashier: boolean) {
    return this.send('/jsapi/check_cashier/speed/', { result, backgroundCashier }, statisticsOptions);
  }

  saveCryptoStatistic({ action, data, wallet }: CryptoStatistic) {
    return this.send('/jsapi/cash/crypto_wallet', { action, data, wallet }, statisticsOptions);
  }

  async getCashierPayouts() {
    return (await this.get('/jsapi/cash/pending_payouts', record({ invoices: list(invoice) }))).invoices;
  }

  /**
   * Returns no data about the payout, so the caller has to remove it from the list itself.
   */
  cancelCashierPayout(invoice_id: Id) {
    return this.send('/jsapi/cash/cancel_payout', { invoice_id });
  }

  /**
   * A response can arrive normally and still mean a refusal. A missing `success` reads as false,
   * and false becomes an exception, so a caller that gets a value gets true.
   */
  async updateCashierPayout(invoice_id: Id, is_confirmed: CommissionDecision) {
    const body = { invoice_id, is_confirmed };
    const { success } = await this.post('/jsapi/cash/commission_confirm', body, record({ success: flag(false) }));
    if (!success) throw new ServerErrorException();
    return success;
  }

  async getCashierPayoutHint({ chosenCurrency }: Pick<PageRequest, 'chosenCurrency'>) {
    const query = setSearchProps({ chosen_currency: chosenCurrency });
    // `getData` doesn't throw for `errors`, which here are the reasons that block a payout.
    const response = await this.service.getData<ServerResponse>(`/jsapi/v2/payout_hints?${query}`);
    // `getData` was called without a reader, so the record is applied by hand here. `required`
    // marks `data` as mandatory, whereas `errors` isn't read at all.
    return record({ data: required(payoutHint) })(response).data;
  }

  /**
   * Passes the range on as it is. Reusing the last range when the dates are absent is left to the
   * caller.
   */
  getCashierTransitionHistory({ dateFrom, dateTo }: HistoryRange) {
    const body = { date_from: dateFrom, date_to: dateTo };
    return this.post('/jsapi/cash/transaction_history', body, transactionHistory);
  }

  /**
   * Gives undefined if the response has no `available_scratchcards`, and callers must expect that.
   */
  async getAvailableScratchCards(chosenCurrency?: string) {
    const query = setSearchProps({ chosen_currency: chosenCurrency });
    const path = `/jsapi/v2/user/promo/available_scratchcards?${query}`;
    return (await this.get(path, record({ available_scratchcards: optional(scratchCards) }))).available_scratchcards;
  }
}

/**
 * Adds the class to the type of the shared API, so that sagas can use `Cashier` with full typing.
 * It creates no instance.
 */
declare module '@/core/http/ServerApi' {
  interface Api {
    Cashier: CashierAPI;
  }
}
