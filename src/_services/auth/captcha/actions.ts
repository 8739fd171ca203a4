/*
 * Defines the captcha's action types and their creators. `getCaptcha` asks for a captcha, and
 * separate actions carry its data, type, request status and error message. For reCAPTCHA, a
 * request and a reply work as a pair: `addCaptcha` dispatches the first and waits for the second
 * before it returns the form's values.
 */
import { defineAction } from '@/core/redux/defineAction';
import type { ERequestStatus } from '@/core/redux/requestStatus';
import type { CaptchaData } from './records';
import type { ActiveCaptcha } from './types';

/**
 * Each string must be unique within the store, because it tells reducers and sagas which action
 * they have received.
 */
export enum ESystemCaptcha {
  GET_CAPTCHA = '@captcha/GET_CAPTCHA',
  SET_CAPTCHA = '@captcha/SET_CAPTCHA',
  SET_CAPTCHA_TYPE = '@captcha/SET_CAPTCHA_TYPE',
  SET_CAPTCHA_REQUEST_STATUS = '@captcha/SET_CAPTCHA_REQUEST_STATUS',
  SET_CAPTCHA_ERROR_MESSAGE = '@captcha/SET_CAPTCHA_ERROR_MESSAGE',
  RESET_CAPTCHA_TO_DEFAULT = '@captcha/RESET_CAPTCHA_TO_DEFAULT',
  GET_GOOGLE_RECAPTCHA = '@captcha/GET_GOOGLE_RECAPTCHA',
  SET_GOOGLE_RECAPTCHA = '@captcha/SET_GOOGLE_RECAPTCHA',
}

export const getCaptcha = defineAction(ESystemCaptcha.GET_CAPTCHA);

export const setCaptcha = defineAction(ESystemCaptcha.SET_CAPTCHA, (captchaData: CaptchaData) => ({ captchaData }));

export const setCaptchaType = defineAction(ESystemCaptcha.SET_CAPTCHA_TYPE, (captchaType: ActiveCaptcha) => ({
  captchaType,
}));

export const setCaptchaRequestStatus = defineAction(
  ESystemCaptcha.SET_CAPTCHA_REQUEST_STATUS,
  (status: ERequestStatus) => ({ status }),
);

export const setCaptchaErrorMessageAction = defineAction(
  ESystemCaptcha.SET_CAPTCHA_ERROR_MESSAGE,
  (message: string) => ({ message }),
);

export const resetCaptchaToDefault = defineAction(ESystemCaptcha.RESET_CAPTCHA_TO_DEFAULT);

/** Requests a token from the reCAPTCHA component, which dispatches `setGoogleRecaptchaAction`. */
export const getGoogleRecaptchaAction = defineAction(
  ESystemCaptcha.GET_GOOGLE_RECAPTCHA,
  (payload: { siteKey: string; typeAuth: 'user_login' | 'user_register' }) => ({ payload }),
);

/**
 * An empty token still counts as a reply: it ends the wait in `addCaptcha`, which then falls back
 * to the typed characters, if there are any.
 */
export const setGoogleRecaptchaAction = defineAction(ESystemCaptcha.SET_GOOGLE_RECAPTCHA, (token: string) => ({
  token,
}));
