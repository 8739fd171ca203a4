import type { FieldError } from '@/core/http/serverTexts';
import { ERequestStatus } from '@/core/redux/requestStatus';
import type { AuthHistoryItem } from './records';

export interface PasswordChange {
  old_password: string;
  new_password: string;
  confirm_password: string;
}

export interface AuthHistoryPage {
  authHistory: AuthHistoryItem[];
  pageCount: number;
}

export interface ProfileSecurityState {
  password: {
    /** False unless the last change failed. */
    errors: FieldError[] | false;
    requestStatus: ERequestStatus;
  };
  authHistory: {
    items: AuthHistoryItem[] | null;
    /** Starts at 1. */
    activePage: number;
    pageCount: number;
    requestStatus: ERequestStatus;
  };
  /** Request that switches the e-mail confirmation of withdrawals to a new payment method. */
  paymentConfirm: { requestStatus: ERequestStatus };
}

export const profileSecurityState: ProfileSecurityState = {
  password: { errors: false, requestStatus: ERequestStatus.INIT },
  authHistory: { items: null, activePage: 1, pageCount: 0, requestStatus: ERequestStatus.INIT },
  paymentConfirm: { requestStatus: ERequestStatus.INIT },
};
