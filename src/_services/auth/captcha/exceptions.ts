/** Doesn't extend `Error`, so that generic handlers ignore it: the captcha field shows it. */
export class CaptchaRequiredException {
  constructor(readonly message: string) {}

  getCaptchaError() {
    return this.message;
  }
}
