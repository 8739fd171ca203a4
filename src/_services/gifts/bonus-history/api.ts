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
    // A response that lacks `success`, but is no error, also means that there are no bonuses.
    if (!response.success) throw new NoBonusesException();
    return response;
  }
}

function createException({ success, errors }: ErrorBody) {
  if (errors[0] === 'too soon') return new TooSoonError();
  // `success: false` means that there are no bonuses. Other errors don't contain the field.
  if (success !== undefined) return new NoBonusesException();
}

declare module '@/core/http/ServerApi' {
  interface Api {
    PromoBonusHistory: BonusHistoryAPI;
  }
}
