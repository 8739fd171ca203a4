import {
  ChangedEmailAlreadyExistsException,
  FieldsValidationException,
  MaxConfirmEmailCodeAttempsExeptions,
  ResendEmailAlreadyConfirmedException,
} from '@/_services/auth/exceptions';
import { joinTexts } from '@/_services/auth/parsers';
import type { SignInAnswer } from '@/_services/auth/types';
import { ServerApi } from '@/core/http/ServerApi';

interface MailAnswer {
  success?: boolean;
  /** The player's mailbox in the web. */
  mailbox_link?: string;
}

export class EmailConfirmation extends ServerApi {
  async sendEmailConfirmCode(code: string, email: string) {
    const data = await this.ask<SignInAnswer & { errors?: { code?: string } }>('confirm_reg_digit_code', {
      code,
      email,
    });
    if (!('errors' in data)) return data;
    const error = joinTexts(data.errors?.code);
    if (error === 'attempts_limit_reached') throw new MaxConfirmEmailCodeAttempsExeptions();
    throw new FieldsValidationException([{ field: 'code', error }]);
  }

  async resendEmail(email: string) {
    const data = await this.ask<MailAnswer & { errors?: { email?: string } }>('resend_confirmation_email', { email });
    if (data.success) return data;
    if (joinTexts(data.errors?.email) === 'already confirmed') throw new ResendEmailAlreadyConfirmedException();
    throw new Error();
  }

  async setNewUserEmail(email: string, user_id: string) {
    const path = 'save_and_resend_confirmation_email';
    const data = await this.ask<MailAnswer & { error?: string }>(path, { email, user_id });
    if (data.success || (data.success !== false && !('error' in data))) return data;
    if (data.error === 'GENERAL_ERROR') throw new ChangedEmailAlreadyExistsException();
    throw new Error(data.error);
  }

  private async ask<Data extends object>(path: string, body: object) {
    const { data } = await this.service.postData<{ data?: Data }>(`/jsapi/user/${path}`, body);
    return data ?? ({} as Partial<Data>);
  }
}
