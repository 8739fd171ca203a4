export class CaptchaRequiredException extends Error {
  constructor() {
    super('Captcha Required');
  }
}

/** The message says when another SMS can be requested. */
export class MinSmsSendTimeoutException extends Error {}

export class InvalidPhoneException extends Error {
  constructor() {
    super('incorrect number');
  }
}

export class TooManyAttemptsException extends Error {
  constructor() {
    super('too many attempts');
  }
}
