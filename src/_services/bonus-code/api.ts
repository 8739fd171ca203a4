import type { ErrorBody } from '@/core/http/response';
import { ServerApi } from '@/core/http/ServerApi';
import { BonusCodeException } from './exceptions';
import { codeAnswer } from './records';

export class BonusCodeAPI extends ServerApi {
  async activateBonusCode(code: string) {
    const path = '/jsapi/user/promo/activate_bonuscode';
    const answer = await this.post(path, { code }, codeAnswer, { exceptions: readError });
    if (!answer.success) throw new BonusCodeException(answer);
  }
}

const readError = (body: ErrorBody) =>
  body.success === undefined ? undefined : new BonusCodeException(codeAnswer(body));

declare module '@/core/http/ServerApi' {
  interface Api {
    PromoBonusCode: BonusCodeAPI;
  }
}
