import {
  ConfirmEmailException,
  ConfirmPhoneException,
  FieldsValidationException,
  MaxLoginAttempsException,
  RecaptchaRequiredException,
  type SmsResult,
  TwoFactorAuthorizationException,
  UserAlreadyLoggedException,
  WrongMultipleAttempts,
} from '@/_services/auth/exceptions';
import { createEmailCodeDemand, firstText, joinErrors, joinTexts, type ServerErrors } from '@/_services/auth/parsers';
import type { SignInAnswer } from '@/_services/auth/types';
import { address } from '@/core/http/address';
import { ServerApi } from '@/core/http/ServerApi';
import { setSearchProps } from '@/core/http/searchProps';
import type { InitDataChange } from '@/core/init-data/types';
import type { BiometricLoginData, LoginData, WalletSignature } from './types';

interface Answer<Data> {
  data?: Data & { errors?: ServerErrors };
  errors?: ServerErrors;
  meta?: { auth?: boolean };
}

interface LoginPayload extends SignInAnswer {
  google_captcha_key?: string;
  sms_result?: { success?: boolean; data?: SmsResult };
}

/** A text to sign with the wallet's key, and the token that belongs to it. */
interface WalletMessage {
  message?: string;
  token?: string;
}

export class Authentication extends ServerApi {
  async login(login: LoginData): Promise<SignInAnswer> {
    const answer = await this.service.postData<Answer<LoginPayload>>('/jsapi/user/login', { ...login });
    const refusal = createRefusal(answer);
    if (refusal) throw refusal;
    return answer.data ?? {};
  }

  async authWithSid(sid: string) {
    const path = '/jsapi/user/setup_session_with_sid';
    return readData(await this.service.postData<Answer<SignInAnswer>>(path, { sid }, undefined, true));
  }

  async authBiometricsRegister(key: string) {
    return readData(await this.service.postData<Answer<{ token?: string }>>('/login/biometric', { key }));
  }

  async authBiometricsLogin(login: BiometricLoginData) {
    const path = '/login/biometric/callback?app=lumo';
    return readData(await this.service.postData<Answer<{ sid?: string }>>(path, { ...login }));
  }

  async logout() {
    const path = '/jsapi/user/logout';
    const { data } = await this.service.getData<{ data?: { init_data_change?: InitDataChange } }>(path);
    return data;
  }

  loginByMetaMask(wallet: string) {
    return this.service.getData<WalletMessage>(address`/login/metamask?addr=${wallet}`);
  }

  loginByWalletConnect(wallet: string) {
    return this.service.getData<WalletMessage>(address`/login/wallet_connect?addr=${wallet}`);
  }

  loginByMetaMaskCallback(signature: WalletSignature) {
    return this.service.redirectToUrl(`/login/metamask/callback?${createWalletQuery(signature)}`);
  }

  loginByWalletConnectCallback(signature: WalletSignature) {
    return this.service.redirectToUrl(`/login/wallet_connect/callback?${createWalletQuery(signature)}`);
  }

  async setNewPassword(new_password: string, confirm_password: string) {
    const path = '/jsapi/user/profile/password/change';
    const answer = await this.service.postData<Answer<{ success?: boolean }>>(path, { new_password, confirm_password });
    if (readData(answer).success === false) throw new Error('The new password was refused');
  }
}

/** What stands between the player and the session. The order decides: an answer can name several errors. */
function createRefusal(answer: Answer<LoginPayload>) {
  const data = answer.data ?? {};
  const errors = findErrors(answer);

  if ('sms_result' in data && errors?.should_confirm_phone) {
    const sms = data.sms_result;
    return new ConfirmPhoneException(errors.user_phone, errors.user_id, sms?.success ? undefined : sms?.data);
  }
  if ('google_captcha_key' in data) {
    return new RecaptchaRequiredException(data.google_captcha_key ?? '', 'captcha', firstText(errors?.captcha));
  }
  if (!errors) {
    return answer.meta?.auth && !Object.keys(data).length ? new UserAlreadyLoggedException() : undefined;
  }

  const field = ['captcha', 'login', 'email'].find((name) => name in errors);
  if (field) return new FieldsValidationException([{ field, error: joinTexts(errors[field]) }]);
  if ('attempts_exceed' in errors) return new MaxLoginAttempsException('email', joinTexts(errors.attempts_exceed));
  if ('two_factor_verification' in errors) {
    return new TwoFactorAuthorizationException('two_fv_code', joinTexts(errors.two_factor_verification));
  }
  if ('should_confirm_email' in errors) {
    return errors.confirm_by_code ? createEmailCodeDemand(errors) : new ConfirmEmailException();
  }
  if ('wrong_multiple_attempts' in errors) return new WrongMultipleAttempts(firstText(errors.wrong_multiple_attempts));
  return new Error(joinErrors(errors));
}

/** They stand inside `data` or beside it. */
function findErrors({ data, errors: besides }: Answer<object>): ServerErrors | undefined {
  if (data && 'errors' in data) return data.errors ?? {};
  return besides && Object.keys(besides).length ? besides : undefined;
}

function readData<Data extends object>(answer: Answer<Data>) {
  const errors = findErrors(answer);
  if (errors) throw new Error(joinErrors(errors));
  return answer.data ?? ({} as Partial<Data>);
}

const createWalletQuery = ({ wallets, ...signature }: WalletSignature) =>
  setSearchProps({ ...signature, wallets: wallets.join(',') });
