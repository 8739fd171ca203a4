import { EVerificationActionTypes } from '@/_services/auth/phone-confirmation/actions';
import type { PhoneEntry } from '@/_services/user/records';
import type { FieldsValidationException } from '@/core/http/exceptions';
import type { Id } from '@/core/http/readers';
import { defineAction } from '@/core/redux/defineAction';
import type { ERequestStatus } from '@/core/redux/requestStatus';
import type { EStatusWealthDeclaration, VerificationItem, WealthDeclarationAnswers } from './records';

export enum EProfileWebsocketActionType {
  WS_SOURCE_OF_WEALTH_UPDATE = '@ws_profile/WS_SOURCE_OF_WEALTH_UPDATE',
}

/** A silent load shows no spinner. */
export const getVerification = defineAction(EVerificationActionTypes.GET_VERIFICATION, (silent = false) => ({
  silent,
}));

export const refetchVerification = () => getVerification(true);

export const setVerification = defineAction(
  EVerificationActionTypes.SET_VERIFICATION,
  (verifications: VerificationItem[]) => ({ verifications }),
);

export const setVerificationStatus = defineAction(
  EVerificationActionTypes.SET_VERIFICATION_STATUS,
  (status: ERequestStatus) => ({ status }),
);

/** @public Not used yet. */
export const resetVerification = defineAction(EVerificationActionTypes.RESET_VERIFICATION);

/** Saves an uploaded file, identified by its MD5 hash. */
export const getVerificationSaveDocument = defineAction(
  EVerificationActionTypes.GET_VERIFICATION_SAVE_DOCUMENT,
  (documentType: Id, md5: Id, payment?: Id) => ({ documentType, md5, payment }),
);

export const setVerificationPhones = defineAction(
  EVerificationActionTypes.SET_VERIFICATION_PHONES,
  (phones: PhoneEntry[]) => ({ phones }),
  // A verification menu requested before this change may arrive after it, with the old phones.
  { reapplyAfterOlderResponses: true },
);

export const getVerificationSourceOfWealth = defineAction(EVerificationActionTypes.GET_VERIFICATION_SOURCE_OF_WEALTH);

export const setVerificationSourceOfWealth = defineAction(
  EVerificationActionTypes.SET_VERIFICATION_SOURCE_OF_WEALTH,
  (wealthDeclaration?: WealthDeclarationAnswers | null) => ({ wealthDeclaration }),
);

/** `cb` is called with the field errors, or without arguments once the declaration is saved. */
export const saveVerificationSourceOfWealth = defineAction(
  EVerificationActionTypes.SAVE_VERIFICATION_SOURCE_OF_WEALTH,
  (poll: WealthDeclarationAnswers, cb?: (error?: FieldsValidationException) => void) => ({ poll, cb }),
);

export const wsUserWealthDeclarationStateChanged = defineAction(
  EProfileWebsocketActionType.WS_SOURCE_OF_WEALTH_UPDATE,
  (data?: { state?: EStatusWealthDeclaration }) => ({ wealthStatus: data?.state }),
);
