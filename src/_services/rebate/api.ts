/*
 * Requests for checking and collecting the rebate, both made in the player's chosen currency.
 */
import { flag, record } from '@/core/http/readers';
import { ServerApi } from '@/core/http/ServerApi';

interface Currency {
  chosenCurrency?: string;
}

export class RebateAPI extends ServerApi {
  checkAvailableStatus({ chosenCurrency }: Currency) {
    const body = { chosen_currency: chosenCurrency };
    return this.post('/jsapi/user/check_rebate_exchange', body, record({ available: flag(false) }));
  }

  acceptRebate({ chosenCurrency }: Currency) {
    return this.send('/jsapi/user/accept_rebate', { chosen_currency: chosenCurrency }, { expects: 'success' });
  }
}

/**
 * Adds `Rebate` to the shared `Api` type, so that sagas get it typed from the context. The name
 * must match the key in `feature.ts`.
 */
declare module '@/core/http/ServerApi' {
  interface Api {
    Rebate: RebateAPI;
  }
}
