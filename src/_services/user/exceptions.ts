import { DemandException, RefusalException } from '@/core/http/exceptions';

export class ConfirmEmailWithEnterCodeException extends DemandException {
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

/** Its message is made of all the server's texts about the profile's fields. */
export class ProfileInfoFieldsException extends RefusalException {}

export class NotificationsErrorException extends Error {}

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
