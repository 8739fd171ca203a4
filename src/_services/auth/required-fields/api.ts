import {
  ConfirmEmailException,
  ConfirmPhoneException,
  FieldsValidationException,
  GoToSupportException,
} from '@/_services/auth/exceptions';
import { createEmailCodeDemand, firstText, type ServerErrors } from '@/_services/auth/parsers';
import type { SignInAnswer } from '@/_services/auth/types';
import { ServerApi } from '@/core/http/ServerApi';

interface RequiredFieldsAnswer extends SignInAnswer {
  success?: boolean;
  errors?: ServerErrors;
}

export class FillRequiredFields extends ServerApi {
  async setRequiredFields(fields: Record<string, unknown>): Promise<SignInAnswer> {
    const { data = {} } = await this.service.postData<{ data?: RequiredFieldsAnswer }>(
      '/jsapi/user/set_nick_and_currency',
      fields,
    );
    if ('success' in data) return data;
    throw createRefusal(data.errors ?? {});
  }
}

function createRefusal(errors: ServerErrors) {
  if ('go_to_support' in errors) return new GoToSupportException();
  if ('should_confirm_email' in errors) {
    return errors.confirm_by_code ? createEmailCodeDemand(errors) : new ConfirmEmailException(errors.user_email);
  }
  if ('should_confirm_phone' in errors) return new ConfirmPhoneException(errors.user_phone, errors.user_id);
  const fields = Object.entries(errors).map(([field, texts]) => ({ field, error: firstText(texts) }));
  return fields.length ? new FieldsValidationException(fields) : new Error('The answer says neither yes nor why not');
}
