import type { CasinoLimits } from '@/_services/user/records';
import { type Answer, judge } from '@/core/http/answer';
import { normalize } from '@/core/http/normalize';
import { ServerApi } from '@/core/http/ServerApi';
import { ProfileLimitsException, ProfileNetDepositException } from './exceptions';
import type { GameSession, LimitData, NetDepositPeriod, RealityCheckData } from './types';

interface LimitsAnswer {
  success?: boolean;
  casino_limits?: CasinoLimits;
  /** The change waits for its cool-off. */
  is_pending_limit?: boolean;
}

export class ResponsibleGamingAPI extends ServerApi {
  /** In hundredths of the player's currency. */
  async getNetDeposit(period: NetDepositPeriod) {
    const path = '/jsapi/user/profile/net_deposits';
    const { value } = await this.ask<{ value?: number | string }>(path, period, ProfileNetDepositException);
    return Number(value);
  }

  updateCasinoLimits(limitData: LimitData) {
    return this.change('/jsapi/user/profile/update_casino_limits', limitData);
  }

  /** Withdraws a change that waits. */
  removeCasinoLimits(key: string) {
    return this.change('/jsapi/user/profile/remove_pending_limit', { key });
  }

  sendRealityCheckStop(sessions: GameSession[]) {
    return this.oldPost<RealityCheckData>('/jsapi/game/reality_check/stop/', { sessions }, { due: 'nothing' });
  }

  sendRealityCheckResume(sessions: GameSession[]) {
    return this.oldPost('/jsapi/game/reality_check/resume/', { sessions }, { due: 'nothing' });
  }

  sendRealityCheckExit(sessions: GameSession[]) {
    return this.oldPost('/jsapi/game/reality_check/exit/', { sessions }, { due: 'nothing' });
  }

  private change(path: string, body: object) {
    return this.ask<LimitsAnswer>(path, body, ProfileLimitsException, { due: 'success' });
  }

  /** About limits any `errors` are a no, even an empty list beside what was asked for. */
  private async ask<Data extends object>(
    path: string,
    body: object,
    Refusal: new (errors: unknown) => Error,
    judgement?: Parameters<typeof judge<Data>>[1],
  ) {
    const answer = normalize(await this.service.postData<Answer<Data>>(path, body));
    const errors = answer?.data?.errors;
    if (errors !== undefined) throw new Refusal(errors);
    return judge(answer, judgement);
  }
}

declare module '@/core/http/ServerApi' {
  interface Api {
    ProfileLimits: ResponsibleGamingAPI;
  }
}
