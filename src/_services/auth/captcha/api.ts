/*
 * Requests the server's captcha picture and adds the class to `Api`, from which `captchaSaga`
 * takes it.
 */
import { ServerApi } from '@/core/http/ServerApi';
import { captchaData } from './records';

export class SystemCaptcha extends ServerApi {
  getCaptchaImage() {
    return this.get('/jsapi/captcha/get', captchaData);
  }
}

declare module '@/core/http/ServerApi' {
  interface Api {
    SystemCaptcha: SystemCaptcha;
  }
}
