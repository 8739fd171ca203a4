import type { FieldError } from '@/core/http/serverTexts';
import { ERequestStatus } from '@/core/redux/requestStatus';

/** What the sign-in form collects. */
export interface LoginData {
  login: string;
  password: string;
  captcha_type?: string;
  captcha?: string;
  two_fv_code?: string;
}

/** What the player has said to signing in by fingerprint or face; nothing is stored until then. */
export enum EBiometricAuth {
  TRUE = 'true',
  /** Declined, or the set-up failed. */
  SKIP = 'skip',
}

export interface BiometricKeyPair {
  publicKey: string;
  privateKey: string;
}

/** The token kept on the phone, signed with the key that only a finger or face unlocks. */
export interface BiometricLoginData {
  signature: string;
  token: string;
}

/** What a crypto wallet has signed, with all addresses that the player owns. */
export interface WalletSignature {
  token: string;
  signature: string;
  wallets: string[];
}

export interface UserAuthenticationState {
  error?: FieldError[];
  alertError: string;
  request: ERequestStatus;
  /** True, or the address to confirm. */
  shouldConfirmEmail: boolean | string;
  twoFactorAuthorization: boolean;
  /** Stays empty: every request takes a token of its own. */
  googleCaptchaToken?: string;
  /** The player is connecting a crypto wallet. */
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
