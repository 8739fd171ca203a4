/*
 * Posts a bonus code to the server and throws `BonusCodeException` for a refusal, whether it comes
 * as a response without `success` or as an error body.
 */
import type { ErrorBody } from '@/core/http/response';
import { ServerApi } from '@/core/http/ServerApi';
import { BonusCodeException } from './exceptions';
import { codeResponse } from './records';

export class BonusCodeAPI extends ServerApi {
  async activateBonusCode(code: string) {
    const path = '/jsapi/user/promo/activate_bonuscode';
    const response = await this.post(path, { code }, codeResponse, { exceptions: readError });
    if (!response.success) throw new BonusCodeException(response);
  }
}

/**
 * An error body without a `success` field says nothing about the code itself, so it gives
 * undefined and no `BonusCodeException`.
 */
const readError = (body: ErrorBody) =>
  body.success === undefined ? undefined : new BonusCodeException(codeResponse(body));

declare module '@/core/http/ServerApi' {
  interface Api {
    PromoBonusCode: BonusCodeAPI;
  }
}
