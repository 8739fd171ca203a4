import { ActionRequiredException, ServerErrorException } from '@/core/http/exceptions';
import type { Id } from '@/core/http/readers';
import { accountErrors } from './records';

export class ConfirmEmailWithEnterCodeException extends ActionRequiredException {
  constructor(
    private readonly confirmAttemptsLimitReached = false,
    private readonly email = '',
    private readonly canChangeEmail = false,
    private readonly userId: Id = '',
    private readonly mailBoxLink = '',
  ) {
    super('Should confirm email');
  }

  getConfirmAttemptsLimitReached() {
    return this.confirmAttemptsLimitReached;
  }

  getEmail() {
    return this.email;
  }

  getCanChangeEmail() {
    return this.canChangeEmail;
  }

  getUserId() {
    return this.userId;
  }

  getMailBoxLink() {
    return this.mailBoxLink;
  }
}

/** Errors in fields of the profile, joined in `text`. */
export class ProfileInfoFieldsException extends ServerErrorException {}

/** The list of the player's notifications couldn't be loaded. */
export class NotificationsErrorException extends Error {}

/** Creates the exception for an error response that requires the code from an e-mail. `errors` contains the details. */
export function createEmailCodeException(errors: object) {
  const confirmation = accountErrors(errors);
  return new ConfirmEmailWithEnterCodeException(
    confirmation.confirm_attempts_limit_reached,
    confirmation.user_email,
    confirmation.can_change_email,
    confirmation.user_id,
    confirmation.mailbox_link,
  );
}
