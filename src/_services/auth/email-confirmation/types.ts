import type { FieldError } from '@/core/http/serverTexts';
import { ERequestStatus } from '@/core/redux/requestStatus';

/** Whose address waits for the code that was mailed to it. */
export interface EmailCodeDemand {
  canChangeEmail: boolean;
  userEmail: string;
  userId?: string;
  /** The player's mailbox in the web. */
  mailBoxLink?: string;
}

export interface EmailConfirmationState {
  attemptsLimitReached: boolean;
  error?: FieldError[];
  emailChangeError?: string;
  /** False: the address was confirmed already. */
  resendStatus?: boolean;
  requestStatusCode: ERequestStatus;
  requestStatusResend: ERequestStatus;
  shouldConfirmEmailWithCode?: EmailCodeDemand;
}

export const emailConfirmationState: EmailConfirmationState = {
  attemptsLimitReached: false,
  error: undefined,
  emailChangeError: undefined,
  resendStatus: undefined,
  requestStatusCode: ERequestStatus.INIT,
  requestStatusResend: ERequestStatus.INIT,
  shouldConfirmEmailWithCode: undefined,
};
