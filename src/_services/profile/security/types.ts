import type { FieldError } from '@/core/http/serverTexts';
import { ERequestStatus } from '@/core/redux/requestStatus';

export interface PasswordChange {
  old_password: string;
  new_password: string;
  confirm_password: string;
}

/** One sign-in of the past. */
export interface AuthHistoryItem {
  _id: string;
  date: string;
  /** The kind of client, such as "android_react_app". */
  platform?: string;
  browser?: string;
  country?: string;
  ip?: string;
}

export interface AuthHistoryPage {
  authHistory: AuthHistoryItem[];
  pageCount: number;
}

export interface ProfileSecurityState {
  password: { errors: FieldError[] | false; requestStatus: ERequestStatus };
  authHistory: {
    items: AuthHistoryItem[] | null;
    /** From 1. */
    activePage: number;
    pageCount: number;
    requestStatus: ERequestStatus;
  };
  paymentConfirm: { requestStatus: ERequestStatus };
}

export const profileSecurityState: ProfileSecurityState = {
  password: { errors: false, requestStatus: ERequestStatus.INIT },
  authHistory: { items: null, activePage: 1, pageCount: 0, requestStatus: ERequestStatus.INIT },
  paymentConfirm: { requestStatus: ERequestStatus.INIT },
};
