import { ServerApi } from '@/core/http/ServerApi';
import { BonusCodeException } from './exceptions';
import type { ServerCodeAnswer } from './types';

export class BonusCodeAPI extends ServerApi {
  async activateBonusCode(code: string) {
    const path = '/jsapi/user/promo/activate_bonuscode';
    const answer = await this.oldPost<ServerCodeAnswer>(path, { code }, { refusals });
    if (!answer.success) throw new BonusCodeException(answer);
  }
}

const refusals = (answer: ServerCodeAnswer) => (answer.success === false ? new BonusCodeException(answer) : undefined);

declare module '@/core/http/ServerApi' {
  interface Api {
    PromoBonusCode: BonusCodeAPI;
  }
}
