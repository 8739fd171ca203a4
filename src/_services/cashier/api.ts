import { RefusalException } from '@/core/http/exceptions';
import { describeFields } from '@/core/http/normalize';
import { parseEach } from '@/core/http/parseEach';
import { ServerApi } from '@/core/http/ServerApi';
import { setSearchProps } from '@/core/http/searchProps';
import type { CashData } from '@/core/init-data/types';
import { parseCashierPayoutHint, parseInvoice } from './parsers';
import type {
  CashierMode,
  CashierPayoutHint,
  CommissionAnswer,
  CryptoStatistic,
  HistoryRange,
  Invoice,
  ScratchCards,
  TransactionsHistoryAnswer,
} from './types';

describeFields({
  flags: ['next_payout_with_commission', 'purses_confirmation_required'],
});

interface PageRequest {
  mode?: CashierMode;
  theme?: string;
  chosenCurrency?: string;
}

export class CashierAPI extends ServerApi {
  // The page

  getCashierIframe({ mode, theme, chosenCurrency }: PageRequest) {
    const body = { mode: mode || 'default', chosen_currency: chosenCurrency, theme };
    return this.post<Partial<CashData>>('/jsapi/cash/url', body);
  }

  setCashierOpened() {
    return this.post('/jsapi/cash/opened', {}, { due: 'nothing' });
  }

  setDorvaneCashierLoadingResult(result: boolean) {
    return this.post('/jsapi/check_cashier/result/', { result }, { due: 'nothing' });
  }

  setDorvaneCashierLoadingSpeed(result: string, backgroundCashier: boolean) {
    return this.post('/jsapi/check_cashier/speed/', { result, backgroundCashier }, { due: 'nothing' });
  }

  saveCryptoStatistic({ action, data, wallet }: CryptoStatistic) {
    return this.post('/jsapi/cash/crypto_wallet', { action, data, wallet }, { due: 'nothing' });
  }

  // Payouts

  async getCashierPayouts() {
    const { invoices } = await this.get<{ invoices?: Invoice[] }>('/jsapi/cash/pending_payouts');
    return parseEach(invoices ?? [], parseInvoice);
  }

  cancelCashierPayout(invoice_id: string) {
    return this.post('/jsapi/cash/cancel_payout', { invoice_id });
  }

  async updateCashierPayout(invoice_id: string, is_confirmed: CommissionAnswer) {
    const { success } = await this.post<{ success?: boolean }>('/jsapi/cash/commission_confirm', {
      invoice_id,
      is_confirmed,
    });
    if (!success) throw new RefusalException();
    return success;
  }

  /** Its `errors` are what stands between the player and a payout, not a refusal. */
  async getCashierPayoutHint({ chosenCurrency }: Pick<PageRequest, 'chosenCurrency'>) {
    const query = setSearchProps({ chosen_currency: chosenCurrency });
    const { data } = await this.service.getData<{ data?: CashierPayoutHint }>(`/jsapi/v2/payout_hints?${query}`);
    if (!data) throw new Error('The answer brings no hint');
    return parseCashierPayoutHint(data);
  }

  // What is past and what is on offer

  getCashierTransitionHistory({ dateFrom, dateTo }: HistoryRange) {
    const body = { date_from: dateFrom, date_to: dateTo };
    return this.post<TransactionsHistoryAnswer>('/jsapi/cash/transaction_history', body);
  }

  async getAvailableScratchCards(chosenCurrency?: string) {
    const query = setSearchProps({ chosen_currency: chosenCurrency });
    const { available_scratchcards } = await this.get<{ available_scratchcards?: Partial<ScratchCards> }>(
      `/jsapi/v2/user/promo/available_scratchcards?${query}`,
    );
    return available_scratchcards;
  }
}

declare module '@/core/http/ServerApi' {
  interface Api {
    Cashier: CashierAPI;
  }
}
