/*
 * Sends the requests about limits, the net deposit and the reality check. Limit changes and the
 * net deposit go through the private `request`, which throws the given exception for a response
 * with `errors` and otherwise checks and reads the data. The reality check calls use the base
 * class directly and expect just a response without an error.
 */
import { number, type Reader, record } from '@/core/http/readers';
import { type ResponseOptions, type ServerResponse, unwrapResponse } from '@/core/http/response';
import { ServerApi } from '@/core/http/ServerApi';
import { ProfileLimitsException, ProfileNetDepositException } from './exceptions';
import { limitsChange, realityCheckFigures } from './records';
import type { GameSession, LimitData, NetDepositPeriod } from './types';

export class ResponsibleGamingAPI extends ServerApi {
  /** Returns hundredths of the player's currency. */
  async getNetDeposit(period: NetDepositPeriod) {
    // A value that isn't a number, such as "x", makes the request fail instead of showing a wrong
    // amount.
    const path = '/jsapi/user/profile/net_deposits';
    return (await this.request(path, period, record({ value: number(0) }), ProfileNetDepositException)).value;
  }

  updateCasinoLimits(limitData: LimitData) {
    return this.requestChange('/jsapi/user/profile/update_casino_limits', limitData);
  }

  /** Cancels a pending change. */
  removeCasinoLimits(key: string) {
    return this.requestChange('/jsapi/user/profile/remove_pending_limit', { key });
  }

  /** Pauses the games for a reality check. */
  sendRealityCheckStop(sessions: GameSession[]) {
    // Of the three reality check calls, this one reads a result: the figures for the prompt, such
    // as `play_time`.
    return this.post('/jsapi/game/reality_check/stop/', { sessions }, realityCheckFigures, { expects: 'noError' });
  }

  sendRealityCheckResume(sessions: GameSession[]) {
    return this.send('/jsapi/game/reality_check/resume/', { sessions }, { expects: 'noError' });
  }

  sendRealityCheckExit(sessions: GameSession[]) {
    return this.send('/jsapi/game/reality_check/exit/', { sessions }, { expects: 'noError' });
  }

  /**
   * Shared by changes and removals. With `expects: 'success'`, a response of `{ success: false }`
   * is a failure even without error texts.
   */
  private requestChange(path: string, body: object) {
    return this.request(path, body, limitsChange, ProfileLimitsException, { expects: 'success' });
  }

  /** Throws if the response has a field `errors`, whatever its value. */
  private async request<Data>(
    path: string,
    body: object,
    read: Reader<Data>,
    Exception: new (errors: unknown) => Error,
    options?: ResponseOptions,
  ) {
    const response = await this.service.postData<ServerResponse<object>>(path, body);
    if (response?.data && 'errors' in response.data) throw new Exception(response.data.errors);
    return read(unwrapResponse(response, options));
  }
}

/**
 * Gives `ProfileLimits` its type on the API object. The name must match the key under `api` in
 * `feature.ts`.
 */
declare module '@/core/http/ServerApi' {
  interface Api {
    ProfileLimits: ResponsibleGamingAPI;
  }
}
