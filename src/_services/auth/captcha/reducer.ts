import { createReducer } from '@reduxjs/toolkit';
import { G } from '@/core/global/G';
import { EFeatureFlags } from '@/core/init-data/enums';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { keepState } from '@/core/redux/reset';
import {
  getGoogleRecaptchaAction,
  resetCaptchaToDefault,
  setCaptcha,
  setCaptchaErrorMessageAction,
  setCaptchaRequestStatus,
  setCaptchaType,
} from './actions';
import { type ActiveCaptcha, ECaptchaTypeName, type SystemCaptchaState } from './types';

// None of this is data of the player. `resetCaptchaToDefault` resets the type and status at a sign-in or sign-out.
keepState('systemCaptcha', 'onAnySessionChange');

/** The kind, without settings. reCAPTCHA is off until the server requires a token and sends its settings. */
const getDefaultCaptcha = (): ActiveCaptcha => {
  const hasRecaptcha = G.feature_flags[EFeatureFlags.ACT_6774_RECAPTCHA_V3];
  return [hasRecaptcha ? ECaptchaTypeName.OFF : ECaptchaTypeName.INTERNAL];
};

const getInitialState = (): SystemCaptchaState => ({
  captcha: undefined,
  request: ERequestStatus.INIT,
  activeCaptcha: getDefaultCaptcha(),
  recaptchaRequestCount: 0,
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
    .addCase(getGoogleRecaptchaAction, (state) => {
      // `SendRecaptcha` requests a new token whenever this number changes.
      state.recaptchaRequestCount += 1;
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
