import type { ConfirmEmailWithEnterCodeException } from '@/_services/user/exceptions';

/** Converts the exception to the state of the confirmation. */
export const parseEmailCodeException = (exception: ConfirmEmailWithEnterCodeException) => ({
  canChangeEmail: exception.getCanChangeEmail(),
  limitReached: exception.getConfirmAttemptsLimitReached(),
  userEmail: exception.getEmail(),
  userId: exception.getUserId(),
  mailBoxLink: exception.getMailBoxLink(),
});
