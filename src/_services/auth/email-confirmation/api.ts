import {
  ChangedEmailAlreadyExistsException,
  MaxConfirmEmailCodeAttempsExeptions,
  ResendEmailAlreadyConfirmedException,
} from '@/_services/auth/exceptions';
import type { SignInAnswer } from '@/_services/auth/types';
import type { Refusal } from '@/core/http/answer';
import { FieldsValidationException } from '@/core/http/exceptions';
import { ServerApi } from '@/core/http/ServerApi';
import { joinErrors, joinTexts } from '@/core/http/serverTexts';

export interface MailAnswer {
  /** The player's mailbox in the web. */
  mailbox_link?: string;
}

export class EmailConfirmation extends ServerApi {
  sendEmailConfirmCode(code: string, email: string) {
    return this.oldPost<SignInAnswer>(
      '/jsapi/user/confirm_reg_digit_code',
      { code, email },
      { refusals: createCodeRefusal },
    );
  }

  resendEmail(email: string) {
    return this.oldPost<MailAnswer>(
      '/jsapi/user/resend_confirmation_email',
      { email },
      {
        due: 'success',
        refusals: ({ errors }) =>
          joinTexts(errors.email) === 'already confirmed' ? new ResendEmailAlreadyConfirmedException() : undefined,
      },
    );
  }

  setNewUserEmail(email: string, user_id: string) {
    return this.oldPost<MailAnswer>(
      '/jsapi/user/save_and_resend_confirmation_email',
      { email, user_id },
      {
        refusals: { GENERAL_ERROR: ChangedEmailAlreadyExistsException },
      },
    );
  }
}

function createCodeRefusal({ errors, error: reason }: Refusal) {
  // The form has no other field for what the server says.
  const error = joinTexts(errors.code) || joinErrors(errors) || reason || undefined;
  return error === 'attempts_limit_reached'
    ? new MaxConfirmEmailCodeAttempsExeptions()
    : new FieldsValidationException([{ field: 'code', error }]);
}

declare module '@/core/http/ServerApi' {
  interface Api {
    UserEmailConfirmation: EmailConfirmation;
  }
}
