import type { ErrorBody } from '@/core/http/response';
import { ServerApi } from '@/core/http/ServerApi';
import { NoBonusesException, TooSoonError } from '../exceptions';
import type { BonusHistoryRequest } from './actions';
import { bonusHistory } from './records';

const FORMAT = 'YYYY-MM-DD HH:mm:ss';

export class BonusHistoryAPI extends ServerApi {
  async getBonusHistory({ dateFrom, dateTo, pageNum, pageSize }: BonusHistoryRequest, chosenCurrency?: string) {
    const body = {
      date_from: dateFrom.format(FORMAT),
      date_to: dateTo.format(FORMAT),
      page_num: pageNum || 1,
      page_size: pageSize || 10,
      chosen_currency: chosenCurrency,
    };
    const response = await this.post('/jsapi/user/profile/bonus_history', body, bonusHistory, {
      exceptions: createException,
    });
    // The server says in two ways that there are no bonuses: by an error with `success: false`, which `createException`
    // handles, or by a response without `success`.
    if (!response.success) throw new NoBonusesException();
    return response;
  }
}

function createException({ success, errors }: ErrorBody) {
  if (errors[0] === 'too soon') return new TooSoonError();
  // Only the error "no bonuses" contains `success`.
  if (success !== undefined) return new NoBonusesException();
}

declare module '@/core/http/ServerApi' {
  interface Api {
    PromoBonusHistory: BonusHistoryAPI;
  }
}
