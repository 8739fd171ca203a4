export class CaptchaRequiredException extends Error {
  constructor() {
    super('Captcha Required');
  }
}

/** Its message says when another SMS may be asked for. */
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
