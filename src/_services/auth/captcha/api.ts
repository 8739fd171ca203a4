import { ServerApi } from '@/core/http/ServerApi';
import type { CaptchaData } from './types';

export class SystemCaptcha extends ServerApi {
  async getCaptchaImage() {
    const { data } = await this.service.getData<{ data?: CaptchaData }>('/jsapi/captcha/get');
    return data;
  }
}
