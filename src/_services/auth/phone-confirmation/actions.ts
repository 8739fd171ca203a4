/*
 * Defines the actions for confirming a phone number: asking for a code, sending the entered code
 * back, and checking a number. Each `defineAction` call ties a type to a function that turns the
 * arguments into the action's payload. The `get` actions ask for work to be done, and the `set`
 * actions carry its status, data and errors, which `selectors.ts` reads for the screens.
 * `useConfirmRegistrationPhone` dispatches the requests and resets the phone data in its cleanup.
 */
import type { Id } from '@/core/http/readers';
import type { FieldError } from '@/core/http/serverTexts';
import { defineAction } from '@/core/redux/defineAction';
import type { ERequestStatus } from '@/core/redux/requestStatus';

/** Some of these types belong to the actions in `profile/verification`. */
export enum EVerificationActionTypes {
  GET_VERIFICATION = '@verification/GET_VERIFICATION',
  SET_VERIFICATION = '@verification/SET_VERIFICATION',
  RESET_VERIFICATION = '@verification/RESET_VERIFICATION',
  SET_VERIFICATION_STATUS = '@verification/SET_VERIFICATION_STATUS',
  /**
   * This type doesn't read a phone: its action has a code sent to one.
   */
  GET_VERIFICATION_PHONE = '@verification/GET_VERIFICATION_PHONE',
  SET_VERIFICATION_PHONES = '@verification/SET_VERIFICATION_PHONES',
  SET_VERIFICATION_PHONE_DATA = '@verification/SET_VERIFICATION_PHONE_DATA',
  SET_VERIFICATION_PHONE_STATUS = '@verification/SET_VERIFICATION_PHONE_STATUS',
  SET_VERIFICATION_PHONE_VALIDATE_STATUS = '@verification/SET_VERIFICATION_PHONE_VALIDATE_STATUS',
  SET_VERIFICATION_PHONE_ERROR = '@verification/SET_VERIFICATION_PHONE_ERROR',
  /**
   * The code travels from the player to the server here, not the other way round.
   */
  GET_VERIFICATION_SMS_CODE = '@verification/GET_VERIFICATION_SMS_CODE',
  SET_VERIFICATION_SMS_CODE_STATUS = '@verification/SET_VERIFICATION_SMS_CODE_STATUS',
  SET_VERIFICATION_SMS_CODE_ERROR = '@verification/SET_VERIFICATION_SMS_CODE_ERROR',
  SET_VERIFICATION_SMS_CODE_MAX_ATTEMPTS = '@verification/SET_VERIFICATION_SMS_CODE_MAX_ATTEMPTS',
  GET_VERIFICATION_PHONE_IS_VALID = '@verification/GET_VERIFICATION_PHONE_IS_VALID',
  SET_VERIFICATION_PHONE_IS_VALID = '@verification/SET_VERIFICATION_PHONE_IS_VALID',
  RESET_VERIFICATION_PHONE = '@verification/RESET_VERIFICATION_PHONE',
  GET_VERIFICATION_SAVE_DOCUMENT = '@verification/GET_VERIFICATION_SAVE_DOCUMENT',
  SAVE_VERIFICATION_SOURCE_OF_WEALTH = '@verification/SAVE_VERIFICATION_SOURCE_OF_WEALTH',
  GET_VERIFICATION_SOURCE_OF_WEALTH = '@verification/GET_VERIFICATION_SOURCE_OF_WEALTH',
  SET_VERIFICATION_SOURCE_OF_WEALTH = '@verification/SET_VERIFICATION_SOURCE_OF_WEALTH',
  SET_VERIFICATION_PHONE_OTP_CALL = '@verification/SET_VERIFICATION_PHONE_OTP_CALL',
}

export interface PhoneRequest {
  /**
   * The confirmation screen passes the number just as it received it; the "+" that it may add is
   * only for checking and display.
   */
  phone: string;
  /**
   * The confirmation screen passes an empty string here until the player has typed a captcha.
   */
  captcha?: string;
  /** Only for players whose registration isn't complete yet. */
  userId?: Id;
  /** Sends the code by phone call instead of SMS. */
  otpCall?: boolean;
}

/** Sends a code to the phone. */
export const getVerificationPhone = defineAction(
  EVerificationActionTypes.GET_VERIFICATION_PHONE,
  (params: PhoneRequest) => ({ params }),
);

/** `label` is "sms" or "voice". `sendDelay` is in seconds. */
export const setVerificationPhoneData = defineAction(
  EVerificationActionTypes.SET_VERIFICATION_PHONE_DATA,
  (label?: string, callAllowed?: boolean, sendDelay?: number | null) => ({ label, callAllowed, sendDelay }),
);

/**
 * Status of the request for a code. On the confirmation screen, reaching `FULFILLED` restarts the
 * countdown and hides the captcha, and `PENDING` disables the captcha's button.
 */
export const setVerificationPhoneStatus = defineAction(
  EVerificationActionTypes.SET_VERIFICATION_PHONE_STATUS,
  (status: ERequestStatus) => ({ status }),
);

/**
 * The `field` of an error decides what the confirmation screen does: `captcha` opens the captcha,
 * while `phone` and `all` are shown at the code. The screen then dispatches an empty list, so that
 * the same errors aren't handled again.
 */
export const setVerificationPhoneError = defineAction(
  EVerificationActionTypes.SET_VERIFICATION_PHONE_ERROR,
  (errors: FieldError[]) => ({ errors }),
);

/** Whether the last failed request for a code asked for a phone call. */
export const setVerificationPhoneOTPCall = defineAction(
  EVerificationActionTypes.SET_VERIFICATION_PHONE_OTP_CALL,
  (status?: boolean) => ({ status }),
);

/** Sends the code that the player has entered. */
export const getVerificationSmsCode = defineAction(
  EVerificationActionTypes.GET_VERIFICATION_SMS_CODE,
  (code: string, userId?: Id, useRedirect: boolean = true) => ({ code, userId, useRedirect }),
);

/**
 * While this is `PENDING`, the confirmation screen ignores further submissions of the code.
 */
export const setVerificationSmsCodeStatus = defineAction(
  EVerificationActionTypes.SET_VERIFICATION_SMS_CODE_STATUS,
  (status: ERequestStatus) => ({ status }),
);

/**
 * A list that isn't empty makes the confirmation screen clear the entered code, so the player
 * starts again from the first digit.
 */
export const setVerificationSmsCodeError = defineAction(
  EVerificationActionTypes.SET_VERIFICATION_SMS_CODE_ERROR,
  (errors: FieldError[]) => ({ errors }),
);

/** `isMax` is also true if it is too soon for another SMS. */
export const setVerificationSmsCodeMaxAttempts = defineAction(
  EVerificationActionTypes.SET_VERIFICATION_SMS_CODE_MAX_ATTEMPTS,
  (isMax: boolean) => ({ isMax }),
);

/** With `saveOldErrors`, a valid number doesn't clear the errors that are already shown. */
export const getVerificationPhoneIsValid = defineAction(
  EVerificationActionTypes.GET_VERIFICATION_PHONE_IS_VALID,
  (phoneNumber: string, saveOldErrors = false) => ({ phoneNumber, saveOldErrors }),
);

/**
 * Status of the check of a number, kept apart from the status of sending a code to it.
 */
export const setVerificationPhoneValidateStatus = defineAction(
  EVerificationActionTypes.SET_VERIFICATION_PHONE_VALIDATE_STATUS,
  (status: ERequestStatus) => ({ status }),
);

/**
 * `saveOldErrors` has the same meaning and default as in `getVerificationPhoneIsValid`, so the
 * choice made with the request can be handed on with its result.
 */
export const setVerificationPhoneIsValid = defineAction(
  EVerificationActionTypes.SET_VERIFICATION_PHONE_IS_VALID,
  (valid: boolean, saveOldErrors = false) => ({ valid, saveOldErrors }),
);

/**
 * Dispatched in the cleanup of `useConfirmRegistrationPhone`, so that a later confirmation doesn't
 * start with the errors or attempts of this one.
 */
export const resetVerificationPhone = defineAction(EVerificationActionTypes.RESET_VERIFICATION_PHONE);
