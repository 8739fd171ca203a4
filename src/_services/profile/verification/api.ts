import type { SignInAnswer } from '@/_services/auth/records';
import type { Refusal } from '@/core/http/answer';
import { FieldsValidationException, RefusalException } from '@/core/http/exceptions';
import { ServerApi } from '@/core/http/ServerApi';
import { joinErrors, joinTexts, parseFieldErrors } from '@/core/http/serverTexts';
import {
  CaptchaRequiredException,
  InvalidPhoneException,
  MinSmsSendTimeoutException,
  TooManyAttemptsException,
} from './exceptions';
import type { VerificationItem, WealthDeclarationAnswers } from './types';

export interface SentCode {
  label_type?: string;
  call_allowed?: boolean;
  send_delay?: number;
}

interface SavedDocument {
  /** Of the uploaded file. */
  document_md5: string;
  document_type: string;
  payment_group?: string;
}

export class ProfileVerificationAPI extends ServerApi {
  async getVerification() {
    const items = await this.oldGet<VerificationItem[]>('/jsapi/verification/menu');
    if (!Array.isArray(items)) throw new Error('The answer is no menu');
    return items;
  }

  verificationSaveDocument(document: SavedDocument) {
    return this.oldPost('/jsapi/document/save', document, { due: 'nothing' });
  }

  saveVerificationSourceOfWealth(answers: WealthDeclarationAnswers) {
    return this.oldPost('/jsapi/wealth_declaration', answers, { due: 'nothing' });
  }

  getVerificationWealthDeclaration() {
    return this.oldGet<{ wealth_declaration?: { answers?: WealthDeclarationAnswers } }>('/jsapi/wealth_declaration');
  }

  async getVerificationPhone(phone: string, captcha?: string, userId?: string, otpCall?: boolean) {
    const body = { phone, captcha: captcha || undefined, user_id: userId || undefined, otp_call: otpCall };
    const { label_type, call_allowed, send_delay } = await this.oldPost<SentCode>(
      '/jsapi/user/account/phone_v3/verify',
      body,
      { due: 'success', refusals: createPhoneRefusal },
    );
    return { label_type, call_allowed, send_delay };
  }

  getVerificationSms(code: string, userId?: string) {
    const body = { code, user_id: userId || undefined };
    return this.oldPost<SignInAnswer>('/jsapi/user/account/code/verify', body, {
      due: 'success',
      refusals: createCodeRefusal,
    });
  }

  async getVerificationPhoneIsValid(value: string) {
    const { valid } = await this.oldPost<{ valid?: boolean }>('/jsapi/form/validate_field', { field: 'phone', value });
    return Boolean(valid);
  }

  /** The country that a number belongs to. */
  async getVerificationIso(value: string) {
    return (await this.oldPost<{ iso?: string }>('/jsapi/phone/iso', { value })).iso;
  }
}

function createPhoneRefusal({ error_code, errors }: Refusal) {
  if (error_code === 'INVALID_PHONE_TO_VERIFY') {
    return new FieldsValidationException([{ field: 'phone', error: joinTexts(errors.phone) }]);
  }
  if (!error_code && ('phone' in errors || 'captcha' in errors)) {
    return new FieldsValidationException(parseFieldErrors(errors).slice(0, 1));
  }
  if (error_code === 'NEED_CAPTCHA') return new CaptchaRequiredException();
  if (error_code === 'MIN_SMS_SEND_TIMEOUT') return new MinSmsSendTimeoutException(joinTexts(errors.phone));
  if (error_code === 'INVALID_PHONE') return new InvalidPhoneException();
  return new RefusalException(joinErrors(errors));
}

function createCodeRefusal({ error_code, errors }: Refusal) {
  if (error_code === 'TOO_MANY_FAILS') return new TooManyAttemptsException();
  if (error_code === 'WRONG_CODE') {
    return new FieldsValidationException([{ field: 'code', error: joinTexts(errors.code) }]);
  }
  if (error_code === 'INVALID_PHONE') return new InvalidPhoneException();
  return new RefusalException(joinErrors(errors));
}

declare module '@/core/http/ServerApi' {
  interface Api {
    ProfileVerification: ProfileVerificationAPI;
  }
}
