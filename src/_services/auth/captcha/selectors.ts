import type { RootState } from '@/app/reducers';

export const getCaptcha = (state: RootState) => state.systemCaptcha.captcha;
export const getCaptchaActive = (state: RootState) => state.systemCaptcha.activeCaptcha;
export const getRecaptchaRun = (state: RootState) => state.systemCaptcha.recaptchaRun;
export const getCaptchaRequestStatus = (state: RootState) => state.systemCaptcha.request;
export const getCaptchaErrorMessageSelector = (state: RootState) => state.systemCaptcha.errorMessage;
