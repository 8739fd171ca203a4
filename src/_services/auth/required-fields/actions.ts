import type { FieldError } from '@/core/http/serverTexts';
import { defineAction } from '@/core/redux/defineAction';
import type { ERequestStatus } from '@/core/redux/requestStatus';

export enum EUserFillRequiredFields {
  SET_REQUIRED_FIELDS = '@fillRequiredFields/SET_REQUIRED_FIELDS',
  SET_REQUIRED_FIELDS_REQUEST_STATUS = '@fillRequiredFields/SET_REQUIRED_FIELDS_REQUEST_STATUS',
  SET_REQUIRED_FIELDS_ERROR = '@fillRequiredFields/SET_REQUIRED_FIELDS_ERROR',
  SET_SHOULD_CONFIRM_EMAIL = '@fillRequiredFields/SET_SHOULD_CONFIRM_EMAIL',
  CALL_GO_TO_SUPPORT_NOTIFICATION = '@fillRequiredFields/CALL_GO_TO_SUPPORT_NOTIFICATION',
}

/** Saves what the player has filled in. */
export const setRequiredFields = defineAction(
  EUserFillRequiredFields.SET_REQUIRED_FIELDS,
  (data: Record<string, unknown>) => ({ data }),
);

export const setRequiredFieldsRequestStatus = defineAction(
  EUserFillRequiredFields.SET_REQUIRED_FIELDS_REQUEST_STATUS,
  (status: ERequestStatus) => ({ status }),
);

export const setRequiredFieldsErrors = defineAction(
  EUserFillRequiredFields.SET_REQUIRED_FIELDS_ERROR,
  (errors: FieldError[]) => ({ errors }),
);

/** `show` is the address to confirm by the link in an e-mail, or false. */
export const setShouldConfirmEmail = defineAction(
  EUserFillRequiredFields.SET_SHOULD_CONFIRM_EMAIL,
  (show: string | false) => ({ show }),
);

export const callGoToSupportNotification = defineAction(EUserFillRequiredFields.CALL_GO_TO_SUPPORT_NOTIFICATION);
