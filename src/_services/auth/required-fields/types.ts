import type { FieldError } from '@/_services/auth/types';
import type { ERequestStatus } from '@/core/redux/requestStatus';

export interface FillRequiredFieldsState {
  error: FieldError[];
  request: ERequestStatus;
  /** The address to confirm by the mailed link. */
  shouldConfirmEmail: string | false;
}
