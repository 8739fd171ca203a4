import type { ConfirmEmailWithEnterCodeException } from '@/_services/user/exceptions';

/** Converts the server's demand to the state of the confirmation. */
export const parseEmailCodeDemand = (demand: ConfirmEmailWithEnterCodeException) => ({
  canChangeEmail: demand.getCanChangeEmail(),
  limitReached: demand.getConfirmAttemptsLimitReached(),
  userEmail: demand.getEmail(),
  userId: demand.getUserId(),
  mailBoxLink: demand.getMailBoxLink(),
});
