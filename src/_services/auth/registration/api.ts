import type { SmsResult } from '@/_services/auth/exceptions';
import type { SignInAnswer } from '@/_services/auth/types';
import type { ServerErrors } from '@/_services/user/exceptions';
import { isRefused, judge } from '@/core/http/answer';
import { describeFields, normalize } from '@/core/http/normalize';
import { ServerApi } from '@/core/http/ServerApi';
import { setSearchProps } from '@/core/http/searchProps';
import type { RegistrationConstructor } from './types';

describeFields({
  flags: ['call_allowed', 'confirm_attempts_limit_reached', 'confirm_by_code'],
});

/** Handed on as it is, errors included. */
export interface RegistrationAnswer extends SignInAnswer {
  google_captcha_key?: string;
  errors?: ServerErrors;
  /** How the SMS went out by which the new player confirms the phone. */
  sms_result?: {
    success?: boolean;
    data?: SmsResult & {
      label_type?: string;
      call_allowed?: boolean;
      send_delay?: number;
      errors?: Record<string, unknown>;
    };
  };
}

interface BankIdAnswer {
  cash_url?: string;
  cash_js_url?: string;
  user_temporary_id?: string;
}

export class Registration extends ServerApi {
  registerConstructor(partner?: string | null) {
    return this.oldGet<RegistrationConstructor>(`/jsapi/constructor/registration?${setSearchProps({ partner })}`);
  }

  registerUser(fields: Record<string, unknown>) {
    return this.register('/jsapi/user/create', fields);
  }

  registerByShort(fields: Record<string, unknown>) {
    return this.register('/jsapi/user/simple/create', fields);
  }

  registerByTrustly(fields: Record<string, unknown> = {}) {
    return this.oldPost<BankIdAnswer>('/jsapi/trustly/bankid', fields);
  }

  cancelRegistration() {
    return this.oldPost('/jsapi/trustly/cancel', {}, { due: 'success' });
  }

  registerByOneTap({ token, partner }: { token: string; partner?: string | null }) {
    const query = setSearchProps({ code: token, partner, type: 'one-tap' });
    return this.service.redirectToUrl(`/login/google/callback?${query}`);
  }

  private async register(path: string, fields: Record<string, unknown>): Promise<RegistrationAnswer> {
    const answer = normalize(
      await this.service.postData<{ data?: RegistrationAnswer; errors?: ServerErrors }>(path, fields),
    );
    return isRefused(answer) ? { errors: answer.errors, ...answer.data } : judge(answer);
  }
}

declare module '@/core/http/ServerApi' {
  interface Api {
    Registration: Registration;
  }
}
