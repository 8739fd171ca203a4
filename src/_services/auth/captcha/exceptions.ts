/**
 * The characters typed don't match the picture. It is no `Error`: handlers that show the message of any error pass it
 * by, and the captcha field shows it.
 */
export class CaptchaRequiredException {
  constructor(readonly message: string) {}

  getCaptchaError() {
    return this.message;
  }
}
