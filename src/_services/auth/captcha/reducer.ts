import { createReducer } from '@reduxjs/toolkit';
import { getGlobalRecord } from '@/core/global/globalRecord';
import { EFeatureFlags } from '@/core/init-data/enums';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { ECaptchaTypeName, type SystemCaptchaState } from './types';

const getInitialState = (): SystemCaptchaState => ({
  captcha: undefined,
  request: ERequestStatus.INIT,
  activeCaptcha: [
    getGlobalRecord()?.feature_flags[EFeatureFlags.ACT_6774_RECAPTCHA_V3]
      ? ECaptchaTypeName.OFF
      : ECaptchaTypeName.INTERNAL,
  ],
  errorMessage: undefined,
});

export const systemCaptchaReducer = createReducer(getInitialState, () => {});
