import { type Answer, judge } from '@/core/http/answer';
import { normalize } from '@/core/http/normalize';
import { ServerApi } from '@/core/http/ServerApi';
import { parseAuthHistory, type ServerAuthHistory } from './parsers';
import type { PasswordChange } from './types';

interface PageRequest {
  /** From 1. */
  page_num?: number;
  page_size?: number;
}

export class ProfileSecurityAPI extends ServerApi {
  async changeUserPassword(fields: PasswordChange) {
    const answer = normalize(await this.service.postData<Answer<object>>('/jsapi/user/profile/password/save', fields));
    // An empty list of errors is how this path may say yes.
    const errors = answer?.data?.errors as unknown;
    if (!Array.isArray(errors) || errors.length > 0) judge(answer, { due: 'success' });
  }

  async getAuthHistory({ page_num = 1, page_size = 10 }: PageRequest) {
    return parseAuthHistory(await this.oldPost<ServerAuthHistory>('/jsapi/profile/security', { page_num, page_size }));
  }

  /** Gives the state that is now in force. */
  async changePaymentConfirm(status: boolean) {
    const path = '/jsapi/user/profile/new_payment_confirm/save';
    const answer = await this.oldPost<{ payment_confirmation_enabled?: boolean }>(path, { status });
    if (answer.payment_confirmation_enabled === undefined) throw new Error('The answer says no state');
    return answer.payment_confirmation_enabled;
  }
}

declare module '@/core/http/ServerApi' {
  interface Api {
    ProfileSecurity: ProfileSecurityAPI;
  }
}
