/*
 * Sends the requests for a player's verification: documents, source of wealth and phone number.
 * The methods pass a reader or an expectation to the base class, which makes the call. For the two
 * steps of phone confirmation, factories at the end turn an error body into an exception class, so
 * callers can tell a captcha request, a waiting time and a wrong code apart.
 */
import { signInResponse } from '@/_services/auth/records';
import { FieldsValidationException, ServerErrorException } from '@/core/http/exceptions';
import { flag, type Id, list, optional, record, text } from '@/core/http/readers';
import { type ErrorBody, omitEmptyErrors } from '@/core/http/response';
import { ServerApi } from '@/core/http/ServerApi';
import { joinErrors, joinTexts, parseFieldErrors } from '@/core/http/serverTexts';
import {
  CaptchaRequiredException,
  InvalidPhoneException,
  MinSmsSendTimeoutException,
  TooManyAttemptsException,
} from './exceptions';
import { sentCode, verificationItem, type WealthDeclarationAnswers, wealthDeclarationAnswers } from './records';

interface SavedDocument {
  document_md5: Id;
  document_type: Id;
  payment_group?: Id;
}

export class ProfileVerificationAPI extends ServerApi {
  getVerification() {
    return this.get('/jsapi/verification/menu', list(verificationItem));
  }

  verificationSaveDocument(document: SavedDocument) {
    return this.send('/jsapi/document/save', document, { expects: 'noError' });
  }

  saveVerificationSourceOfWealth(answers: WealthDeclarationAnswers) {
    return this.send('/jsapi/wealth_declaration', answers, { expects: 'noError' });
  }

  getVerificationWealthDeclaration() {
    // Optional at both levels, so a player without a declaration and a declaration without answers
    // can both be read.
    const declaration = record({ answers: optional(wealthDeclarationAnswers) });
    return this.get('/jsapi/wealth_declaration', record({ wealth_declaration: optional(declaration) }));
  }

  /** Sends a code to the phone. `userId` is only for players who are still registering. */
  getVerificationPhone(phone: string, captcha?: string, userId?: Id, otpCall?: boolean) {
    // An empty captcha or user ID becomes `undefined` instead of being passed on as an empty
    // value. `otp_call` is passed unchanged, so `false` stays `false`.
    const body = { phone, captcha: captcha || undefined, user_id: userId || undefined, otp_call: otpCall };
    const options = { expects: 'success', exceptions: createPhoneException } as const;
    return this.post('/jsapi/user/account/phone_v3/verify', body, sentCode, options);
  }

  /** Confirms the phone number with the code. This also signs in new players. */
  getVerificationSms(code: string, userId?: Id) {
    const body = { code, user_id: userId || undefined };
    return this.post('/jsapi/user/account/code/verify', body, signInResponse, {
      expects: 'success',
      exceptions: createCodeException,
    });
  }

  async getVerificationPhoneIsValid(value: string) {
    // The address serves form fields in general, so the body has to name the one to check.
    const body = { field: 'phone', value };
    return (await this.post('/jsapi/form/validate_field', body, record({ valid: flag(false) }))).valid;
  }

  /** Returns the country code of a phone number. */
  async getVerificationIso(value: string) {
    // Callers must cope with a number for which the server names no country.
    return (await this.post('/jsapi/phone/iso', { value }, record({ iso: optional(text()) }))).iso;
  }
}

/**
 * The first match wins, so the order of the checks matters.
 */
function createPhoneException({ error_code, errors: sentErrors }: ErrorBody) {
  // Needed before the `in` checks below, which look at keys and not at values: `{ phone: [] }`
  // would otherwise pass for a phone error.
  const errors = omitEmptyErrors(sentErrors);
  if (error_code === 'INVALID_PHONE_TO_VERIFY') {
    return new FieldsValidationException([{ field: 'phone', error: joinTexts(errors.phone) }]);
  }
  // Applies only without an error code. Otherwise a NEED_CAPTCHA response with a `captcha` text
  // would end as a field error, and the caller wouldn't learn that a captcha is required.
  if (!error_code && ('phone' in errors || 'captcha' in errors)) {
    // Reports one error at a time: of a phone and a captcha error, the first parsed one is kept.
    return new FieldsValidationException(parseFieldErrors(errors).slice(0, 1));
  }
  if (error_code === 'NEED_CAPTCHA') return new CaptchaRequiredException();
  if (error_code === 'MIN_SMS_SEND_TIMEOUT') return new MinSmsSendTimeoutException(joinTexts(errors.phone));
  if (error_code === 'INVALID_PHONE') return new InvalidPhoneException();
  return new ServerErrorException(joinErrors(errors));
}

/**
 * Uses the errors unfiltered, as the choice here depends on the code alone and not on which keys
 * are present.
 */
function createCodeException({ error_code, errors }: ErrorBody) {
  if (error_code === 'TOO_MANY_FAILS') return new TooManyAttemptsException();
  if (error_code === 'WRONG_CODE') {
    return new FieldsValidationException([{ field: 'code', error: joinTexts(errors.code) }]);
  }
  if (error_code === 'INVALID_PHONE') return new InvalidPhoneException();
  return new ServerErrorException(joinErrors(errors));
}

/**
 * Makes the service known to the type checker under this name. It creates no instance.
 */
declare module '@/core/http/ServerApi' {
  interface Api {
    ProfileVerification: ProfileVerificationAPI;
  }
}
