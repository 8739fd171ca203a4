import { createEmailCodeException } from '@/_services/user/exceptions';
import { type AccountErrors, accountErrors } from '@/_services/user/records';
import { FieldsValidationException } from '@/core/http/exceptions';
import { ServerApi } from '@/core/http/ServerApi';
import { firstText } from '@/core/http/serverTexts';
import { ConfirmEmailException, ConfirmPhoneException, GoToSupportException } from '../exceptions';
import { signInResponse } from '../records';

export class FillRequiredFields extends ServerApi {
  setRequiredFields(fields: Record<string, unknown>) {
    return this.post('/jsapi/user/set_nick_and_currency', fields, signInResponse, {
      expects: 'success',
      exceptions: ({ errors }) => createException(errors),
    });
  }
}

function createException(serverErrors: object) {
  const errors: AccountErrors = accountErrors(serverErrors);
  if ('go_to_support' in errors) return new GoToSupportException();
  if ('should_confirm_email' in errors) {
    return errors.confirm_by_code ? createEmailCodeException(errors) : new ConfirmEmailException(errors.user_email);
  }
  if ('should_confirm_phone' in errors) return new ConfirmPhoneException(errors.user_phone, errors.user_id);
  const fields = Object.entries(errors).map(([field, texts]) => ({ field, error: firstText(texts) }));
  return fields.length ? new FieldsValidationException(fields) : undefined;
}

declare module '@/core/http/ServerApi' {
  interface Api {
    UserFillRequiredFields: FillRequiredFields;
  }
}
