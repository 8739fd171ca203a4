import { EVerificationActionTypes } from '@/_services/auth/phone-confirmation/actions';
import type { PhoneEntry } from '@/_services/user/records';
import type { FieldsValidationException } from '@/core/http/exceptions';
import { defineAction, definePatch } from '@/core/redux/defineAction';
import type { ERequestStatus } from '@/core/redux/requestStatus';
import type { EStatusWealthDeclaration, VerificationItem, WealthDeclarationAnswers } from './records';

/** What the server tells while the app runs. */
export enum EProfileWebsocketActionType {
  WS_SOURCE_OF_WEALTH_UPDATE = '@ws_profile/WS_SOURCE_OF_WEALTH_UPDATE',
}

/** A silent load leaves the old menu on the screen until the new one is there. */
export const getVerification = defineAction(EVerificationActionTypes.GET_VERIFICATION, (silent = false) => ({
  silent,
}));

export const setVerification = defineAction(
  EVerificationActionTypes.SET_VERIFICATION,
  (verifications: VerificationItem[]) => ({ verifications }),
);

export const setVerificationStatus = defineAction(
  EVerificationActionTypes.SET_VERIFICATION_STATUS,
  (status: ERequestStatus) => ({ status }),
);

/** @public */
export const resetVerification = defineAction(EVerificationActionTypes.RESET_VERIFICATION);

/** Makes an uploaded file, which the server knows by its digest, a document of the player. */
export const getVerificationSaveDocument = defineAction(
  EVerificationActionTypes.GET_VERIFICATION_SAVE_DOCUMENT,
  (documentType: string, md5: string, payment?: string) => ({ documentType, md5, payment }),
);

export const setVerificationPhones = definePatch(
  EVerificationActionTypes.SET_VERIFICATION_PHONES,
  (phones: PhoneEntry[]) => ({ phones }),
);

export const getVerificationSourceOfWealth = defineAction(EVerificationActionTypes.GET_VERIFICATION_SOURCE_OF_WEALTH);

export const setVerificationSourceOfWealth = defineAction(
  EVerificationActionTypes.SET_VERIFICATION_SOURCE_OF_WEALTH,
  (wealthDeclaration?: WealthDeclarationAnswers | null) => ({ wealthDeclaration }),
);

/** `cb` gets the server's errors of the fields, or nothing once the declaration is saved. */
export const saveVerificationSourceOfWealth = defineAction(
  EVerificationActionTypes.SAVE_VERIFICATION_SOURCE_OF_WEALTH,
  (poll: WealthDeclarationAnswers, cb?: (error?: FieldsValidationException) => void) => ({ poll, cb }),
);

export const wsUserWealthDeclarationStateChanged = defineAction(
  EProfileWebsocketActionType.WS_SOURCE_OF_WEALTH_UPDATE,
  (data?: { state?: EStatusWealthDeclaration }) => ({ wealthStatus: data?.state }),
);
