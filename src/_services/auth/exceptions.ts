import { DemandException, FieldsValidationException, RefusalException } from '@/core/http/exceptions';

// The first three are field errors too, so test for them first.

export class RecaptchaRequiredException extends FieldsValidationException {
  constructor(
    private readonly googleCaptchaKey: string,
    field: string,
    error?: string,
  ) {
    super([{ field, error }]);
  }

  getGoogleCaptchaKey() {
    return this.googleCaptchaKey;
  }
}

export class MaxLoginAttempsException extends FieldsValidationException {
  constructor(field: string, error?: string) {
    super([{ field, error }]);
  }
}

export class TwoFactorAuthorizationException extends FieldsValidationException {
  constructor(field: string, error?: string) {
    super([{ field, error }]);
  }
}

/** How the SMS with the code failed to go out. */
export interface SmsResult {
  error_code?: string;
}

export class ConfirmPhoneException extends DemandException {
  constructor(
    private readonly phone = '',
    private readonly userId = '',
    private readonly smsResult?: SmsResult,
  ) {
    super('Should confirm phone');
  }

  getData() {
    return { phone: this.phone, userId: this.userId, smsResult: this.smsResult };
  }
}

export class ConfirmEmailException extends Error {
  constructor(private readonly email = '') {
    super('Should confirm email');
  }

  getEmail() {
    return this.email;
  }
}

/** Its message is the server's own. */
export class WrongMultipleAttempts extends RefusalException {}

export class MaxConfirmEmailCodeAttempsExeptions extends Error {
  constructor() {
    super('Should confirm email');
  }
}

/** Nothing more is known of a registration than that it has worked: the sign-in tells what comes next. */
export class AccountCreatedException extends DemandException {}

export class GoToSupportException extends Error {
  constructor() {
    super('Go to support');
  }
}

// Without a message: a handler that shows the message of any other error passes these by.

export class UserAlreadyLoggedException extends Error {}

export class ResendEmailAlreadyConfirmedException extends Error {}

export class ChangedEmailAlreadyExistsException extends Error {}
