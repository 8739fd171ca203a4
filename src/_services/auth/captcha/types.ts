import type { ERequestStatus } from '@/core/redux/requestStatus';
import type { CaptchaData } from './records';

/** Sent to the server as `captcha_type`. */
export enum ECaptchaTypeName {
  OFF = 'off',
  /** Picture from the server. */
  INTERNAL = 'internal',
  /** reCAPTCHA v3 token. */
  GOOGLE = 'google',
}

export type ActiveCaptcha = [kind: ECaptchaTypeName, settings?: { googleCaptchaKey: string }];

export interface SystemCaptchaState {
  captcha?: CaptchaData;
  request: ERequestStatus;
  activeCaptcha: ActiveCaptcha;
  recaptchaRequestCount: number;
  errorMessage?: string;
}
