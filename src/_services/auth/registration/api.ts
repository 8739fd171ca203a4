import type { SmsResult } from '@/_services/auth/exceptions';
import type { ServerErrors } from '@/_services/auth/parsers';
import type { SignInAnswer } from '@/_services/auth/types';
import { ServerApi } from '@/core/http/ServerApi';
import { setSearchProps } from '@/core/http/searchProps';
import type { RegistrationConstructor } from './types';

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
  async registerConstructor(partner?: string | null) {
    const path = `/jsapi/constructor/registration?${setSearchProps({ partner })}`;
    const { data } = await this.service.getData<{ data?: RegistrationConstructor }>(path);
    return data;
  }

  registerUser(fields: Record<string, unknown>) {
    return this.post<RegistrationAnswer>('/jsapi/user/create', fields);
  }

  registerByShort(fields: Record<string, unknown>) {
    return this.post<RegistrationAnswer>('/jsapi/user/simple/create', fields);
  }

  registerByTrustly(fields: Record<string, unknown> = {}) {
    return this.post<BankIdAnswer>('/jsapi/trustly/bankid', fields);
  }

  cancelRegistration() {
    return this.post<{ success?: boolean }>('/jsapi/trustly/cancel', {});
  }

  registerByOneTap({ token, partner }: { token: string; partner?: string | null }) {
    const query = setSearchProps({ code: token, partner, type: 'one-tap' });
    return this.service.redirectToUrl(`/login/google/callback?${query}`);
  }

  private async post<Data>(path: string, fields: object) {
    const { data } = await this.service.postData<{ data?: Data }>(path, fields);
    return data;
  }
}
