import type { Id } from '@/core/http/readers';
import type { FieldError } from '@/core/http/serverTexts';
import { ERequestStatus } from '@/core/redux/requestStatus';

/** The player whose address waits for the e-mailed code. */
export interface PendingEmailConfirmation {
  canChangeEmail: boolean;
  userEmail: string;
  userId?: Id;
  /** URL of the player's webmail. */
  mailBoxLink?: string;
}

export interface EmailConfirmationState {
  attemptsLimitReached: boolean;
  error?: FieldError[];
  emailChangeError?: string;
  /** True after another e-mail was sent, false if the address was already confirmed. */
  resendStatus?: boolean;
  requestStatusCode: ERequestStatus;
  requestStatusResend: ERequestStatus;
  requestStatusPending: ERequestStatus;
  shouldConfirmEmailWithCode?: PendingEmailConfirmation;
}

export const emailConfirmationState: EmailConfirmationState = {
  attemptsLimitReached: false,
  error: undefined,
  emailChangeError: undefined,
  resendStatus: undefined,
  requestStatusCode: ERequestStatus.INIT,
  requestStatusResend: ERequestStatus.INIT,
  requestStatusPending: ERequestStatus.INIT,
  shouldConfirmEmailWithCode: undefined,
};
