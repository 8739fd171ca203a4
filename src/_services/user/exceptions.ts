import { ActionRequiredException, ServerErrorException } from '@/core/http/exceptions';
import { accountErrors } from './furtherRecords';

export class ConfirmEmailWithEnterCodeException extends ActionRequiredException {
  constructor(
    private readonly confirmAttemptsLimitReached = false,
    private readonly email = '',
    private readonly canChangeEmail = false,
    private readonly userId = '',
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

/** Its message joins all error texts of the profile's fields. */
export class ProfileInfoFieldsException extends ServerErrorException {}

export class NotificationsErrorException extends Error {}

export function createEmailCodeException(errors: object) {
  const demand = accountErrors(errors);
  return new ConfirmEmailWithEnterCodeException(
    demand.confirm_attempts_limit_reached,
    demand.user_email,
    demand.can_change_email,
    demand.user_id,
    demand.mailbox_link,
  );
}
