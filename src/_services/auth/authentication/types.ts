import type { FieldError } from '@/core/http/serverTexts';
import { ERequestStatus } from '@/core/redux/requestStatus';

export interface LoginData {
  login: string;
  password: string;
  captcha_type?: string;
  captcha?: string;
  two_fv_code?: string;
}

export enum EBiometricAuth {
  TRUE = 'true',
  /** Declined, or the setup failed. */
  SKIP = 'skip',
}

export interface BiometricKeyPair {
  publicKey: string;
  privateKey: string;
}

export interface BiometricLoginData {
  signature: string;
  token: string;
}

export interface WalletSignature {
  /** Received with the message to sign. */
  token: string;
  signature: string;
  wallets: string[];
}

export interface UserAuthenticationState {
  /** Errors of the form's fields. */
  error?: FieldError[];
  /** Error to show as a notice. */
  alertError: string;
  request: ERequestStatus;
  /** The e-mail address to confirm, or true if it is unknown. False if there is none. */
  shouldConfirmEmail: boolean | string;
  twoFactorAuthorization: boolean;
  /** Not used: each request gets a token of its own. */
  googleCaptchaToken?: string;
  waitCryptoConnection: boolean;
}

export const userAuthenticationState: UserAuthenticationState = {
  error: undefined,
  alertError: '',
  request: ERequestStatus.INIT,
  shouldConfirmEmail: false,
  twoFactorAuthorization: false,
  waitCryptoConnection: false,
};
