import { ServerApi } from '@/core/http/ServerApi';
import type { CaptchaData } from './types';

export class SystemCaptcha extends ServerApi {
  getCaptchaImage() {
    return this.oldGet<CaptchaData>('/jsapi/captcha/get');
  }
}

declare module '@/core/http/ServerApi' {
  interface Api {
    SystemCaptcha: SystemCaptcha;
  }
}
