import type { UserRecord } from '@/_services/user/types';
import { ConfirmEmailWithEnterCodeException } from './exceptions';

/** The server's `errors`: texts by the name of their field, or what it demands before the player may go on. */
export interface ServerErrors extends Record<string, unknown> {
  should_confirm_email?: boolean;
  confirm_by_code?: boolean;
  confirm_attempts_limit_reached?: boolean;
  user_email?: string;
  can_change_email?: boolean;
  user_id?: string;
  mailbox_link?: string;
  should_confirm_phone?: boolean;
  user_phone?: string;
}

export const createEmailCodeDemand = (errors: ServerErrors) =>
  new ConfirmEmailWithEnterCodeException(
    errors.confirm_attempts_limit_reached,
    errors.user_email,
    errors.can_change_email,
    errors.user_id,
    errors.mailbox_link,
  );

/** The demand as the confirmation's state keeps it. */
export const parseEmailCodeDemand = (demand: ConfirmEmailWithEnterCodeException) => ({
  canChangeEmail: demand.getCanChangeEmail(),
  limitReached: demand.getConfirmAttemptsLimitReached(),
  userEmail: demand.getEmail(),
  userId: demand.getUserId(),
  mailBoxLink: demand.getMailBoxLink(),
});

/** An answer that should bring the player; one without would sign in nobody as somebody. */
export function requireUser<Answer extends { user?: UserRecord }>(answer: Answer | undefined) {
  // Some servers write nobody as an empty record.
  if (!Object.keys(answer?.user ?? {}).length) throw new Error('The answer brings no player');
  return answer as Answer & { user: UserRecord };
}
