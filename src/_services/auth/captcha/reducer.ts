import { createReducer } from '@reduxjs/toolkit';
import { getGlobalRecord } from '@/core/global/globalRecord';
import { EFeatureFlags } from '@/core/init-data/enums';
import { ERequestStatus } from '@/core/redux/requestStatus';
import {
  resetCaptchaToDefault,
  setCaptcha,
  setCaptchaErrorMessageAction,
  setCaptchaRequestStatus,
  setCaptchaType,
} from './actions';
import { type ActiveCaptcha, ECaptchaTypeName, type SystemCaptchaState } from './types';

/** With reCAPTCHA there is nothing to type until the server asks for a token. */
const getDefaultCaptcha = (): ActiveCaptcha => [
  getGlobalRecord()?.feature_flags[EFeatureFlags.ACT_6774_RECAPTCHA_V3]
    ? ECaptchaTypeName.OFF
    : ECaptchaTypeName.INTERNAL,
];

const getInitialState = (): SystemCaptchaState => ({
  captcha: undefined,
  request: ERequestStatus.INIT,
  activeCaptcha: getDefaultCaptcha(),
  errorMessage: undefined,
});

export const systemCaptchaReducer = createReducer(getInitialState, (builder) =>
  builder
    .addCase(setCaptcha, (state, { captchaData }) => {
      state.captcha = captchaData;
    })
    .addCase(setCaptchaType, (state, { captchaType }) => {
      state.activeCaptcha = captchaType;
    })
    .addCase(setCaptchaRequestStatus, (state, { status }) => {
      state.request = status;
    })
    .addCase(setCaptchaErrorMessageAction, (state, { message }) => {
      state.errorMessage = message;
    })
    .addCase(resetCaptchaToDefault, (state) => {
      state.request = ERequestStatus.INIT;
      state.activeCaptcha = getDefaultCaptcha();
    }),
);
