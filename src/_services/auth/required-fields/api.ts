import { ConfirmEmailException, ConfirmPhoneException, GoToSupportException } from '@/_services/auth/exceptions';
import type { SignInAnswer } from '@/_services/auth/types';
import type { ServerErrors } from '@/_services/user/exceptions';
import { createEmailCodeDemand } from '@/_services/user/exceptions';
import { FieldsValidationException } from '@/core/http/exceptions';
import { ServerApi } from '@/core/http/ServerApi';
import { firstText } from '@/core/http/serverTexts';

export class FillRequiredFields extends ServerApi {
  setRequiredFields(fields: Record<string, unknown>) {
    return this.oldPost<SignInAnswer>('/jsapi/user/set_nick_and_currency', fields, {
      due: 'success',
      refusals: ({ errors }) => createRefusal(errors),
    });
  }
}

function createRefusal(errors: ServerErrors) {
  if ('go_to_support' in errors) return new GoToSupportException();
  if ('should_confirm_email' in errors) {
    return errors.confirm_by_code ? createEmailCodeDemand(errors) : new ConfirmEmailException(errors.user_email);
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
