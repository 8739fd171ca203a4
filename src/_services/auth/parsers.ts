import type { ConfirmEmailWithEnterCodeException } from '@/_services/user/exceptions';

/** The demand as the confirmation's state keeps it. */
export const parseEmailCodeDemand = (demand: ConfirmEmailWithEnterCodeException) => ({
  canChangeEmail: demand.getCanChangeEmail(),
  limitReached: demand.getConfirmAttemptsLimitReached(),
  userEmail: demand.getEmail(),
  userId: demand.getUserId(),
  mailBoxLink: demand.getMailBoxLink(),
});
