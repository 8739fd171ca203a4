import { createReducer } from '@reduxjs/toolkit';
import {
  resetVerificationPhone,
  setVerificationPhoneData,
  setVerificationPhoneError,
  setVerificationPhoneIsValid,
  setVerificationPhoneOTPCall,
  setVerificationPhoneStatus,
  setVerificationPhoneValidateStatus,
  setVerificationSmsCodeError,
  setVerificationSmsCodeMaxAttempts,
  setVerificationSmsCodeStatus,
} from '@/_services/auth/phone-confirmation/actions';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { keepState } from '@/core/redux/reset';
import {
  resetVerification,
  setVerification,
  setVerificationPhones,
  setVerificationSourceOfWealth,
  setVerificationStatus,
} from './actions';
import { EVerificationTypes } from './records';
import { profileVerificationState } from './types';

// `onSignIn`, because new players are signed in while they confirm their phone.
keepState('profileVerification', { onSignIn: true, onCurrencyOrLanguageChange: true });

/** In seconds. */
const DEFAULT_SEND_DELAY = 60;

export const profileVerification = createReducer(profileVerificationState, (builder) =>
  builder
    .addCase(resetVerification, () => profileVerificationState)
    .addCase(setVerification, ({ verification }, { verifications }) => {
      verification.data = verifications;
      verification.status = ERequestStatus.FULFILLED;
    })
    .addCase(setVerificationStatus, ({ verification }, { status }) => {
      // A refetch keeps the status, so that the loaded pages and the player's input stay.
      const isKept = status === ERequestStatus.PENDING && verification.status === ERequestStatus.FULFILLED;
      if (!isKept) verification.status = status;
    })
    .addCase(setVerificationSourceOfWealth, (state, { wealthDeclaration }) => {
      state.wealthDeclaration = wealthDeclaration || null;
    })
    .addCase(setVerificationPhones, ({ verification }, { phones }) => {
      const item = verification.data.find(({ type }) => type === EVerificationTypes.PHONE);
      if (item?.phones) item.phones = phones;
    })
    .addCase(setVerificationPhoneData, ({ phoneIsValid }, { label, callAllowed, sendDelay }) => {
      phoneIsValid.labelType = label ?? profileVerificationState.phoneIsValid.labelType;
      phoneIsValid.callAllowed = Boolean(callAllowed);
      phoneIsValid.sendDelay = sendDelay ?? DEFAULT_SEND_DELAY;
      phoneIsValid.status = ERequestStatus.FULFILLED;
    })
    .addCase(setVerificationPhoneStatus, ({ phoneIsValid }, { status }) => {
      phoneIsValid.status = status;
    })
    .addCase(setVerificationPhoneError, ({ phoneIsValid }, { errors }) => {
      phoneIsValid.errors = errors;
    })
    .addCase(setVerificationPhoneOTPCall, ({ phoneIsValid }, { status }) => {
      phoneIsValid.lastOtpCall = status;
    })
    .addCase(setVerificationPhoneValidateStatus, ({ phoneIsValid }, { status }) => {
      phoneIsValid.statusServerValidate = status;
    })
    .addCase(setVerificationPhoneIsValid, ({ phoneIsValid }, { valid, saveOldErrors }) => {
      phoneIsValid.statusServerValidate = ERequestStatus.FULFILLED;
      phoneIsValid.data = valid;
      if (valid && !saveOldErrors) phoneIsValid.errors = [];
    })
    .addCase(setVerificationSmsCodeStatus, ({ verificationSms }, { status }) => {
      verificationSms.status = status;
    })
    .addCase(setVerificationSmsCodeError, ({ verificationSms }, { errors }) => {
      verificationSms.errors = errors;
    })
    .addCase(setVerificationSmsCodeMaxAttempts, ({ verificationSms }, { isMax }) => {
      verificationSms.maxAttempts = isMax;
    })
    .addCase(resetVerificationPhone, (state) => {
      state.phoneIsValid = profileVerificationState.phoneIsValid;
      state.verificationSms = profileVerificationState.verificationSms;
    }),
);
