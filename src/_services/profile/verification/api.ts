import { FieldsValidationException } from '@/_services/auth/exceptions';
import { joinErrors, joinTexts, parseFieldErrors } from '@/_services/auth/parsers';
import type { SignInAnswer } from '@/_services/auth/types';
import { ServerApi } from '@/core/http/ServerApi';
import {
  CaptchaRequiredException,
  InvalidPhoneException,
  MinSmsSendTimeoutException,
  TooManyAttemptsException,
} from './exceptions';

interface Refusal {
  success?: boolean;
  error_code?: string;
  errors?: Record<string, string | string[]>;
}

interface PhoneAnswer extends Refusal {
  label_type?: string;
  call_allowed?: boolean;
  send_delay?: number;
}

export class ProfileVerificationAPI extends ServerApi {
  async getVerificationPhone(phone: string, captcha?: string, userId?: string, otpCall?: boolean) {
    const body = { phone, captcha: captcha || undefined, user_id: userId || undefined, otp_call: otpCall };
    const answer = await this.post<PhoneAnswer>('/jsapi/user/account/phone_v3/verify', body);
    if (!answer.success) throw createPhoneRefusal(answer);
    const { label_type, call_allowed, send_delay } = answer;
    return { label_type, call_allowed, send_delay };
  }

  async getVerificationSms(code: string, userId?: string) {
    const body = { code, user_id: userId || undefined };
    const answer = await this.post<Refusal & SignInAnswer>('/jsapi/user/account/code/verify', body);
    if (!answer.success) throw createCodeRefusal(answer);
    return answer as SignInAnswer;
  }

  async getVerificationPhoneIsValid(value: string) {
    const answer = await this.post<{ valid?: boolean }>('/jsapi/form/validate_field', { field: 'phone', value });
    return Boolean(answer.valid);
  }

  private async post<Data extends object>(path: string, body: object) {
    const { data } = await this.service.postData<{ data?: Data }>(path, body);
    return data ?? ({} as Partial<Data>);
  }
}

function createPhoneRefusal({ error_code, errors = {} }: Refusal) {
  if (error_code === 'INVALID_PHONE_TO_VERIFY') {
    return new FieldsValidationException([{ field: 'phone', error: joinTexts(errors.phone) }]);
  }
  if (!error_code && ('phone' in errors || 'captcha' in errors)) {
    return new FieldsValidationException(parseFieldErrors(errors).slice(0, 1));
  }
  if (error_code === 'NEED_CAPTCHA') return new CaptchaRequiredException();
  if (error_code === 'MIN_SMS_SEND_TIMEOUT') return new MinSmsSendTimeoutException(joinTexts(errors.phone));
  if (error_code === 'INVALID_PHONE') return new InvalidPhoneException();
  return new Error(joinErrors(errors));
}

function createCodeRefusal({ error_code, errors = {} }: Refusal) {
  if (error_code === 'TOO_MANY_FAILS') return new TooManyAttemptsException();
  if (error_code === 'WRONG_CODE') {
    return new FieldsValidationException([{ field: 'code', error: joinTexts(errors.code) }]);
  }
  if (error_code === 'INVALID_PHONE') return new InvalidPhoneException();
  return new Error(joinErrors(errors));
}
