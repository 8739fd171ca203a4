import { ServerApi } from '@/core/http/ServerApi';

interface Wallet {
  chosenCurrency?: string;
}

export class RebateAPI extends ServerApi {
  checkAvailableStatus({ chosenCurrency }: Wallet) {
    return this.oldPost<{ available?: boolean }>('/jsapi/user/check_rebate_exchange', {
      chosen_currency: chosenCurrency,
    });
  }

  acceptRebate({ chosenCurrency }: Wallet) {
    return this.oldPost('/jsapi/user/accept_rebate', { chosen_currency: chosenCurrency }, { due: 'success' });
  }
}

declare module '@/core/http/ServerApi' {
  interface Api {
    Rebate: RebateAPI;
  }
}
