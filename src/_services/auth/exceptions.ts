/*
 * Defines the errors by which sign-in, registration and e-mail confirmation tell failures apart.
 * Handlers such as those in the e-mail sagas pair a class with an action, so the class matters
 * more than the message. Some also carry what the next step needs, such as a captcha key or a
 * phone number.
 */
import { ActionRequiredException, FieldsValidationException, ServerErrorException } from '@/core/http/exceptions';
import type { Id } from '@/core/http/readers';

// The first three extend FieldsValidationException, so handlers have to check for them before it.

export class RecaptchaRequiredException extends FieldsValidationException {
  constructor(
    private readonly googleCaptchaKey: string,
    field: string,
    error?: string,
  ) {
    // The base class takes a list of field errors, so the single one is wrapped.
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

interface SmsError {
  error_code?: string;
}

export class ConfirmPhoneException extends ActionRequiredException {
  constructor(
    private readonly phone = '',
    private readonly userId: Id = '',
    private readonly smsResult?: SmsError,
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

/**
 * Handlers for `ServerErrorException` match this one too, so a special case has to come before
 * them.
 */
export class WrongMultipleAttempts extends ServerErrorException {}

/**
 * Has the same message as `ConfirmEmailException`; only the class separates the two.
 */
export class MaxConfirmEmailCodeAttempsExeptions extends Error {
  constructor() {
    super('Should confirm email');
  }
}

/** The account was created, but the response was lost, so the player has to sign in. */
export class AccountCreatedException extends ActionRequiredException {}

export class GoToSupportException extends Error {
  constructor() {
    super('Go to support');
  }
}

export class UserAlreadyLoggedException extends Error {}

export class ResendEmailAlreadyConfirmedException extends Error {}

export class ChangedEmailAlreadyExistsException extends Error {}
