/*
 * Sends the requests for signing in and out and for changing the password, and reads their
 * responses. The login has its own error handling: `createException` picks one exception from a
 * response that can hold several errors. Requests without a form join all errors into one text
 * instead. The wallet methods first fetch a message, and their callbacks redirect with the
 * signature in the query.
 */
import { createEmailCodeException } from '@/_services/user/exceptions';
import type { AccountErrors } from '@/_services/user/records';
import { address } from '@/core/http/address';
import { FieldsValidationException, ServerErrorException } from '@/core/http/exceptions';
import { optional, type Read, record, required, text } from '@/core/http/readers';
import { type ErrorBody, unwrapResponse } from '@/core/http/response';
import { ServerApi } from '@/core/http/ServerApi';
import { setSearchProps } from '@/core/http/searchProps';
import { firstText, joinErrors, joinTexts } from '@/core/http/serverTexts';
import { initDataChange } from '@/core/init-data/records';
import {
  ConfirmEmailException,
  ConfirmPhoneException,
  MaxLoginAttempsException,
  RecaptchaRequiredException,
  TwoFactorAuthorizationException,
  UserAlreadyLoggedException,
  WrongMultipleAttempts,
} from '../exceptions';
import { loginBody, type SignInResponse, signInResponse } from '../records';
import type { BiometricLoginData, LoginData, WalletSignature } from './types';

/**
 * A wallet response without a message is unusable, so only `token` may be missing.
 */
const walletMessage = record({ message: required(text()), token: optional(text()) });

/** Option for requests without a form: throws all errors of the response as one text. */
const throwJoinedErrors = { exceptions: ({ errors }: ErrorBody) => new ServerErrorException(joinErrors(errors)) };

type LoginBody = Read<typeof loginBody>;

export class Authentication extends ServerApi {
  async login(login: LoginData): Promise<SignInResponse> {
    // Reads the whole body, because errors can stand beside `data` and `createException` also
    // needs `meta`.
    const body = loginBody(await this.service.postData('/jsapi/user/login', { ...login }));
    const exception = createException(body);
    if (exception) throw exception;
    // `unwrapResponse` throws if the response contains no data.
    return unwrapResponse<SignInResponse>({ data: body.data });
  }

  async authWithSid(sid: string) {
    const path = '/jsapi/user/setup_session_with_sid';
    // Only `postData` can store the new session id from the response.
    const takeSid = true;
    const response = await this.service.postData<object>(path, { sid }, undefined, takeSid);
    return signInResponse(unwrapResponse(response, throwJoinedErrors));
  }

  authBiometricsRegister(key: string) {
    return this.post('/login/biometric', { key }, record({ token: optional(text()) }), throwJoinedErrors);
  }

  authBiometricsLogin(login: BiometricLoginData) {
    // `sid` is optional, so callers have to expect a response without it. `authWithSid` is the
    // method that takes such an id and returns a sign-in response.
    const sessionResponse = record({ sid: optional(text()) });
    return this.post('/login/biometric/callback?app=lumo', { ...login }, sessionResponse, throwJoinedErrors);
  }

  logout() {
    return this.get('/jsapi/user/logout', record({ init_data_change: initDataChange }), {
      expects: 'noError',
      // The request ends the session, although it is a GET request.
      isReadOnly: false,
    });
  }

  loginByMetaMask(wallet: string) {
    return this.getWalletMessage(address`/login/metamask?addr=${wallet}`);
  }

  loginByWalletConnect(wallet: string) {
    return this.getWalletMessage(address`/login/wallet_connect?addr=${wallet}`);
  }

  loginByMetaMaskCallback(signature: WalletSignature) {
    return this.service.redirectToUrl(`/login/metamask/callback?${createWalletQuery(signature)}`);
  }

  loginByWalletConnectCallback(signature: WalletSignature) {
    return this.service.redirectToUrl(`/login/wallet_connect/callback?${createWalletQuery(signature)}`);
  }

  setNewPassword(new_password: string, confirm_password: string) {
    return this.send('/jsapi/user/profile/password/change', { new_password, confirm_password });
  }

  private async getWalletMessage(path: string) {
    // Not `get`, which expects the fields inside `data`.
    return walletMessage(await this.service.getData(path));
  }
}

/** The order of the checks matters, since a response can contain several errors. */
function createException(body: LoginBody) {
  // `data` can be missing, and the `in` check below would throw on undefined.
  const data = body.data ?? {};
  const errors = findErrors(body);

  // Needs both the SMS result and the flag. With the flag alone, the response falls through to the
  // later checks.
  if ('sms_result' in data && errors?.should_confirm_phone) {
    const sms = data.sms_result;
    // A sent SMS leaves no error. Otherwise its `data` is passed on, for example `{ error_code:
    // 'MIN_SMS_SEND_TIMEOUT' }`.
    const smsError = sms?.success ? undefined : sms?.data;
    return new ConfirmPhoneException(errors.user_phone, errors.user_id, smsError);
  }
  // Stands before the check for missing errors, since a captcha key counts even without any.
  if (data.google_captcha_key) {
    return new RecaptchaRequiredException(data.google_captcha_key, 'captcha', firstText(errors?.captcha));
  }
  // Has to precede the `in` checks below, which need an object.
  if (!errors) {
    // `auth` without any data means that the session already belongs to a player.
    return body.meta?.auth && !Object.keys(data).length ? new UserAlreadyLoggedException() : undefined;
  }

  // The order of the names decides: with errors for both `login` and `captcha`, only `captcha` is
  // reported. The tests expect empty values of these three to be ignored, which `in` can't do, so
  // `loginBody` has to leave them out.
  const field = ['captcha', 'login', 'email'].find((name) => name in errors);
  if (field) return new FieldsValidationException([{ field, error: joinTexts(errors[field]) }]);
  // Here the key alone counts, so `{ attempts_exceed: null }` still gives this exception, just
  // without a text.
  if ('attempts_exceed' in errors) return new MaxLoginAttempsException('email', joinTexts(errors.attempts_exceed));
  if ('two_factor_verification' in errors) {
    return new TwoFactorAuthorizationException('two_fv_code', joinTexts(errors.two_factor_verification));
  }
  if ('should_confirm_email' in errors) {
    // `confirm_by_code` chooses between entering a code from the e-mail and following a link in
    // it.
    return errors.confirm_by_code ? createEmailCodeException(errors) : new ConfirmEmailException(errors.user_email);
  }
  if ('wrong_multiple_attempts' in errors) return new WrongMultipleAttempts(firstText(errors.wrong_multiple_attempts));
  return new ServerErrorException(joinErrors(errors));
}

/**
 * Errors inside `data` take precedence over those beside it. An empty object or array counts as no
 * errors, so `{ data: { errors: [] }, errors: { login: 'no' } }` yields the outer ones.
 */
const findErrors = ({ data, errors }: LoginBody): AccountErrors | undefined =>
  [data?.errors, errors].find((found) => found && Object.keys(found).length > 0);

/**
 * The wallets become one parameter: `['a1', 'b2']` is passed as `a1,b2`.
 */
const createWalletQuery = ({ wallets, ...signature }: WalletSignature) =>
  setSearchProps({ ...signature, wallets: wallets.join(',') });

declare module '@/core/http/ServerApi' {
  // Declares the name and type under which code that uses `Api` finds this class.
  interface Api {
    UserAuthentication: Authentication;
  }
}
