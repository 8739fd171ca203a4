import type { ERequestStatus } from '@/core/redux/requestStatus';
import type { CaptchaData } from './records';

/** Travels to the server as `captcha_type`. */
export enum ECaptchaTypeName {
  OFF = 'off',
  /** The server's picture. */
  INTERNAL = 'internal',
  /** A token of reCAPTCHA v3. */
  GOOGLE = 'google',
}

/** The kind in force; the key comes with it once the server has asked for reCAPTCHA. */
export type ActiveCaptcha = [kind: ECaptchaTypeName, settings?: { googleCaptchaKey: string }];

export interface SystemCaptchaState {
  captcha?: CaptchaData;
  request: ERequestStatus;
  activeCaptcha: ActiveCaptcha;
  /** Counts how often a token of reCAPTCHA was asked for. */
  recaptchaRun: number;
  errorMessage?: string;
}
