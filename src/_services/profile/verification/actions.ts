import { defineAction } from '@/core/redux/defineAction';
import type { EStatusWealthDeclaration } from './types';

export enum EVerificationActionTypes {
  GET_VERIFICATION = '@verification/GET_VERIFICATION',
  SET_VERIFICATION = '@verification/SET_VERIFICATION',
  RESET_VERIFICATION = '@verification/RESET_VERIFICATION',
  SET_VERIFICATION_STATUS = '@verification/SET_VERIFICATION_STATUS',
  GET_VERIFICATION_PHONE = '@verification/GET_VERIFICATION_PHONE',
  SET_VERIFICATION_PHONES = '@verification/SET_VERIFICATION_PHONES',
  SET_VERIFICATION_PHONE_DATA = '@verification/SET_VERIFICATION_PHONE_DATA',
  SET_VERIFICATION_PHONE_STATUS = '@verification/SET_VERIFICATION_PHONE_STATUS',
  SET_VERIFICATION_PHONE_VALIDATE_STATUS = '@verification/SET_VERIFICATION_PHONE_VALIDATE_STATUS',
  SET_VERIFICATION_PHONE_ERROR = '@verification/SET_VERIFICATION_PHONE_ERROR',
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

/** What the server tells while the app runs. */
export enum EProfileWebsocketActionType {
  WS_SOURCE_OF_WEALTH_UPDATE = '@ws_profile/WS_SOURCE_OF_WEALTH_UPDATE',
}

/** A silent load leaves the old menu on the screen until the new one is there. */
export const getVerification = defineAction(EVerificationActionTypes.GET_VERIFICATION, (silent = false) => ({
  silent,
}));

/** The SMS with the code may not be sent again yet. */
export const setVerificationSmsCodeMaxAttempts = defineAction(
  EVerificationActionTypes.SET_VERIFICATION_SMS_CODE_MAX_ATTEMPTS,
  (isMax: boolean) => ({ isMax }),
);

export const wsUserWealthDeclarationStateChanged = defineAction(
  EProfileWebsocketActionType.WS_SOURCE_OF_WEALTH_UPDATE,
  (data?: { state?: EStatusWealthDeclaration }) => ({ wealthStatus: data?.state }),
);
