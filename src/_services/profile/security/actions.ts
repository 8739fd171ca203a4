/*
 * Defines the actions through which the security page, its sagas and its reducer communicate. A
 * screen dispatches a request action, a saga calls the server, and the outcome comes back as a
 * status, data or error action that the reducer stores. The clear actions restore the initial
 * state when a screen is done with it.
 */
import type { FieldError } from '@/core/http/serverTexts';
import { defineAction } from '@/core/redux/defineAction';
import { ERequestStatus } from '@/core/redux/requestStatus';
import type { AuthHistoryPage, PasswordChange } from './types';

/**
 * The values have to be unique across the store, since the reducer and the sagas recognize an
 * action by its type.
 */
export enum ESecurityActionTypes {
  CHANGE_USER_PASSWORD = '@security/CHANGE_USER_PASSWORD',
  SET_USER_PASSWORD_ERRORS = '@security/SET_USER_PASSWORD_ERRORS',
  SET_USER_PASSWORD_SUCCESS = '@security/SET_USER_PASSWORD_SUCCESS',
  CLEAR_USER_PASSWORD = '@security/CLEAR_USER_PASSWORD',
  GET_AUTH_HISTORY = '@security/GET_AUTH_HISTORY',
  SET_AUTH_HISTORY_REQUEST_STATUS = '@security/SET_AUTH_HISTORY_REQUEST_STATUS',
  SET_AUTH_HISTORY = '@security/SET_AUTH_HISTORY',
  CLEAR_AUTH_HISTORY = '@security/CLEAR_AUTH_HISTORY',
  CHANGE_PAYMENT_CONFIRM = '@security/CHANGE_PAYMENT_CONFIRM',
  SET_PAYMENT_CONFIRM = '@security/SET_PAYMENT_CONFIRM',
}

/**
 * Sets the status to pending in the reducer and starts the saga that sends the fields.
 */
export const changeUserPasswordAction = defineAction(
  ESecurityActionTypes.CHANGE_USER_PASSWORD,
  (fields: PasswordChange) => ({ fields }),
);

/** The password change failed. `errors` is empty if a notice shows the error instead. */
export const setUserPasswordErrors = defineAction(
  ESecurityActionTypes.SET_USER_PASSWORD_ERRORS,
  (errors: FieldError[]) => ({ errors }),
);

/**
 * Clears earlier errors as well as setting the status to fulfilled.
 */
export const setUserPasswordSuccess = defineAction(ESecurityActionTypes.SET_USER_PASSWORD_SUCCESS);
export const clearUserPassword = defineAction(ESecurityActionTypes.CLEAR_USER_PASSWORD);

/**
 * Both arguments are optional: the saga falls back to page 1, and the API to 10 rows.
 */
export const getAuthHistoryAction = defineAction(
  ESecurityActionTypes.GET_AUTH_HISTORY,
  (pageNum?: number, pageSize?: number) => ({ pageNum, pageSize }),
);

/**
 * Changes only the status, so rows that are already loaded stay in the store.
 */
export const setAuthHistoryRequestStatusAction = defineAction(
  ESecurityActionTypes.SET_AUTH_HISTORY_REQUEST_STATUS,
  (status: ERequestStatus) => ({ status }),
);

/**
 * The server's answer doesn't include the page number, so the saga adds the requested one as
 * `activePage`.
 */
export const setAuthHistoryAction = defineAction(
  ESecurityActionTypes.SET_AUTH_HISTORY,
  (historyData: AuthHistoryPage & { activePage: number }) => ({ historyData }),
);

/**
 * Besides emptying the history, this ends a load in progress, so a late response can't fill it
 * again.
 */
export const clearAuthHistory = defineAction(ESecurityActionTypes.CLEAR_AUTH_HISTORY);

/** Toggles the e-mail confirmation of withdrawals to a new payment method. */
export const changePaymentConfirmAction = defineAction(ESecurityActionTypes.CHANGE_PAYMENT_CONFIRM);

/** Stores the status of that request. */
export const setPaymentConfirmAction = defineAction(
  ESecurityActionTypes.SET_PAYMENT_CONFIRM,
  (status: ERequestStatus = ERequestStatus.FULFILLED) => ({ status }),
);
