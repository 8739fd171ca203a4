/*
 * Defines the stored state of the required-fields forms and its start: no errors, no request and
 * no address to confirm.
 */
import type { FieldError } from '@/core/http/serverTexts';
import { ERequestStatus } from '@/core/redux/requestStatus';

export interface FillRequiredFieldsState {
  error: FieldError[];
  request: ERequestStatus;
  /** The address to confirm by the e-mailed link. */
  shouldConfirmEmail: string | false;
}

export const fillRequiredFieldsState: FillRequiredFieldsState = {
  error: [],
  request: ERequestStatus.INIT,
  shouldConfirmEmail: false,
};
