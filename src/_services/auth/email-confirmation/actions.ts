/*
 * Defines the actions for confirming an e-mail address with a code: entering the code, sending the
 * e-mail again and changing the address. Some ask for work, such as `getUserEmailCode`; others
 * carry results and statuses, which `emailConfirmationReducer` stores. The reducer reads the
 * payload's fields directly from the action, so renaming a field here means renaming it there.
 * Each of the three requests for a code check, a resend and a pending confirmation has a status of
 * its own.
 */
import type { UserRecord } from '@/_services/user/records';
import type { Id } from '@/core/http/readers';
import type { FieldError } from '@/core/http/serverTexts';
import { defineAction } from '@/core/redux/defineAction';
import type { ERequestStatus } from '@/core/redux/requestStatus';
import type { PendingEmailConfirmation } from './types';

export enum EUserEmailConfirmationActionTypes {
  /**
   * `firstBundle.ts` repeats this string and the payload of its action. Change both together, or
   * the reducer misses the actions created there.
   */
  SET_SHOW_EMAIL_CONFIRMATION_WITH_CODE = '@emailConfirmation/SET_SHOW_EMAIL_CONFIRMATION_WITH_CODE',
  GET_CODE = '@emailConfirmation/GET_CODE',
  SET_CODE_SUCCESS = '@emailConfirmation/SET_CODE_SUCCESS',
  SET_CODE_ERROR = '@emailConfirmation/SET_CODE_ERROR',
  SET_CODE_ERROR_REQUEST_ATTEMPTS = '@emailConfirmation/SET_CODE_ERROR_REQUEST_ATTEMPTS',
  SET_CODE_STATUS = '@emailConfirmation/SET_CODE_STATUS',
  // These three types don't begin with "@".
  SET_NEW_EMAIL = 'emailConfirmation/SET_NEW_EMAIL',
  SET_NEW_EMAIL_ERROR = 'emailConfirmation/SET_NEW_EMAIL_ERROR',
  CLEAR_NEW_EMAIL_ERROR = 'emailConfirmation/CLEAR_NEW_EMAIL_ERROR',
  GET_RESEND = '@emailConfirmation/GET_RESEND',
  SET_RESEND = '@emailConfirmation/SET_RESEND',
  SET_RESEND_ERROR = '@emailConfirmation/SET_RESEND_ERROR',
  SET_RESEND_STATUS = '@emailConfirmation/SET_RESEND_STATUS',
  GET_PENDING = '@emailConfirmation/GET_PENDING',
  SET_PENDING_STATUS = '@emailConfirmation/SET_PENDING_STATUS',
}

/** Asks the server whether the visitor still has to enter a code. */
export const getPendingConfirmation = defineAction(EUserEmailConfirmationActionTypes.GET_PENDING);

/**
 * Stored apart from the statuses of the code and the resend, and not reset when the address
 * changes.
 */
export const setPendingConfirmationStatus = defineAction(
  EUserEmailConfirmationActionTypes.SET_PENDING_STATUS,
  (status: ERequestStatus) => ({ status }),
);

/** Without an address, ends the confirmation. */
export const setShowEmailConfirmationWithCode = defineAction(
  EUserEmailConfirmationActionTypes.SET_SHOW_EMAIL_CONFIRMATION_WITH_CODE,
  ({
    canChangeEmail = false,
    limitReached = false,
    userEmail,
    userId,
    mailBoxLink,
  }: Partial<PendingEmailConfirmation> & { limitReached?: boolean }) => ({
    canChangeEmail,
    limitReached,
    userEmail,
    userId,
    mailBoxLink,
  }),
);

/** Sends the code that the player has entered. */
export const getUserEmailCode = defineAction(
  EUserEmailConfirmationActionTypes.GET_CODE,
  (code: string, email: string) => ({ email, code }),
);

/** @public Not used yet. */
export const setUserEmailCodeSuccess = defineAction(
  EUserEmailConfirmationActionTypes.SET_CODE_SUCCESS,
  (user: UserRecord) => ({ user }),
);

/**
 * Replaces the whole list of errors, so an empty array clears it.
 */
export const setUserEmailCodeError = defineAction(
  EUserEmailConfirmationActionTypes.SET_CODE_ERROR,
  (errors: FieldError[]) => ({ errors }),
);

/** Whether the player has entered too many wrong codes. */
export const setCodeErrorRequestAttempts = defineAction(
  EUserEmailConfirmationActionTypes.SET_CODE_ERROR_REQUEST_ATTEMPTS,
  (isError: boolean) => ({ isError }),
);

/**
 * The reducer sets this status back to INIT when `setShowEmailConfirmationWithCode` brings a
 * different address. With the same address it stays.
 */
export const setUserEmailCodeStatus = defineAction(
  EUserEmailConfirmationActionTypes.SET_CODE_STATUS,
  (status: ERequestStatus) => ({ status }),
);

/** `updateMailBoxLink` receives the URL of the new address's webmail. */
export const setUserEmailChangeAction = defineAction(
  EUserEmailConfirmationActionTypes.SET_NEW_EMAIL,
  (userId: Id, newEmail: string, updateMailBoxLink?: (link?: string) => void) => ({
    newEmail,
    userId,
    updateMailBoxLink,
  }),
);

/**
 * The reducer stores the text twice: as `emailChangeError` and as an error of the field `email` in
 * the list that `setUserEmailCodeError` also writes.
 */
export const setUserEmailChangeErrorAction = defineAction(
  EUserEmailConfirmationActionTypes.SET_NEW_EMAIL_ERROR,
  (error: string) => ({ error }),
);

/**
 * Empties that shared list as well, so errors of the code disappear together with the error of the
 * new address.
 */
export const clearUserEmailChangeErrorAction = defineAction(EUserEmailConfirmationActionTypes.CLEAR_NEW_EMAIL_ERROR);

/** `status` is false if no e-mail was sent, because the address was already confirmed. */
export const setUserEmailResend = defineAction(EUserEmailConfirmationActionTypes.SET_RESEND, (status: boolean) => ({
  status,
}));

/**
 * The progress of the request. Whether an e-mail was really sent is stored separately, by
 * `setUserEmailResend`.
 */
export const setUserEmailResendStatus = defineAction(
  EUserEmailConfirmationActionTypes.SET_RESEND_STATUS,
  (status: ERequestStatus) => ({ status }),
);
