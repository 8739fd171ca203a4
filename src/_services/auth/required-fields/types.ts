import type { ERequestStatus } from '@/core/redux/requestStatus';
import type { FieldError } from '../types';

export interface FillRequiredFieldsState {
  error: FieldError[];
  request: ERequestStatus;
  /** The address to confirm by the mailed link. */
  shouldConfirmEmail: string | false;
}
