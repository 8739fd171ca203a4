/*
 * Defines the messages through which the two-factor screens, the sagas and the reducer work
 * together. They form two separate cycles: `getQrCode` loads a setup key that arrives with
 * `setQrCode`, and `postAuthCodeAction` sends a code that ends in success or an error. Each cycle
 * has a clear action that puts its part of the state back to the initial value.
 */
import { defineAction } from '@/core/redux/defineAction';
import type { ERequestStatus } from '@/core/redux/requestStatus';
import type { SetUpKey } from './types';

export enum EUserTwoFactorAuthActionTypes {
  GET_QR_CODE = '@twoFactorAuth/GET_QR_CODE',
  SET_QR_CODE_REQUEST_STATUS = '@twoFactorAuth/SET_QR_CODE_REQUEST_STATUS',
  SET_QR_CODE = '@twoFactorAuth/SET_QR_CODE',
  CLEAR_QR_CODE = '@twoFactorAuth/CLEAR_QR_CODE',
  POST_AUTH_CODE = '@twoFactorAuth/POST_AUTH_CODE',
  SET_AUTH_CODE_ERROR = '@twoFactorAuth/SET_AUTH_CODE_ERROR',
  SET_AUTH_CODE_SUCCESS = '@twoFactorAuth/SET_AUTH_CODE_SUCCESS',
  CLEAR_AUTH_CODE = '@twoFactorAuth/CLEAR_AUTH_CODE',
}

export const getQrCode = defineAction(EUserTwoFactorAuthActionTypes.GET_QR_CODE);

export const setQrCodeRequestStatus = defineAction(
  EUserTwoFactorAuthActionTypes.SET_QR_CODE_REQUEST_STATUS,
  (status: ERequestStatus) => ({ status }),
);

export const setQrCode = defineAction(EUserTwoFactorAuthActionTypes.SET_QR_CODE, (data: SetUpKey) => ({ data }));
/**
 * The saga also names this action in `until` for the key request, so it matters beyond the
 * reducer.
 */
export const clearQrCode = defineAction(EUserTwoFactorAuthActionTypes.CLEAR_QR_CODE);

/** Turns two-factor authentication on or off. Without `wasOnWhenModalOpened`, the current state decides which. */
export const postAuthCodeAction = defineAction(
  EUserTwoFactorAuthActionTypes.POST_AUTH_CODE,
  (code: string, wasOnWhenModalOpened?: boolean) => ({ code, wasOnWhenModalOpened }),
);

export const setAuthCodeError = defineAction(EUserTwoFactorAuthActionTypes.SET_AUTH_CODE_ERROR, (error: string) => ({
  error,
}));

/**
 * Carries no new setting: the saga puts that into the user data right after this action.
 */
export const setAuthCodeSuccess = defineAction(EUserTwoFactorAuthActionTypes.SET_AUTH_CODE_SUCCESS);
export const clearAuthCode = defineAction(EUserTwoFactorAuthActionTypes.CLEAR_AUTH_CODE);
