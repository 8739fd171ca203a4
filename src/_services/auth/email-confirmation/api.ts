import { FieldsValidationException } from '@/core/http/exceptions';
import { type Id, optional, type Read, record, text } from '@/core/http/readers';
import type { ErrorBody } from '@/core/http/response';
import { ServerApi } from '@/core/http/ServerApi';
import { joinErrors, joinTexts } from '@/core/http/serverTexts';
import {
  ChangedEmailAlreadyExistsException,
  MaxConfirmEmailCodeAttempsExeptions,
  ResendEmailAlreadyConfirmedException,
} from '../exceptions';
import { signInResponse } from '../records';

/** Response with the URL of the player's webmail. */
const mailResponse = record({ mailbox_link: optional(text()) });
export type MailResponse = Read<typeof mailResponse>;

export class EmailConfirmation extends ServerApi {
  sendEmailConfirmCode(code: string, email: string) {
    return this.post('/jsapi/user/confirm_reg_digit_code', { code, email }, signInResponse, {
      exceptions: createCodeException,
    });
  }

  resendEmail(email: string) {
    return this.post('/jsapi/user/resend_confirmation_email', { email }, mailResponse, {
      expects: 'success',
      exceptions: ({ errors }) =>
        joinTexts(errors.email) === 'already confirmed' ? new ResendEmailAlreadyConfirmedException() : undefined,
    });
  }

  setNewUserEmail(email: string, user_id: Id) {
    return this.post('/jsapi/user/save_and_resend_confirmation_email', { email, user_id }, mailResponse, {
      // The server's error code for an address that another account uses.
      exceptions: { GENERAL_ERROR: ChangedEmailAlreadyExistsException },
    });
  }
}

function createCodeException({ errors, error: reason }: ErrorBody) {
  // The code is the form's only field. If it has no error of its own, it shows the others.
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
