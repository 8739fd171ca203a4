import { RefusalException } from '@/core/http/exceptions';
import { ServerApi } from '@/core/http/ServerApi';
import type { SetUpKey } from './types';

interface CodeOfApp {
  /** The state that is wanted. */
  status: 'enabled' | 'disabled';
  two_fv_code: string;
}

export class TwoFactorAuth extends ServerApi {
  async getQrCode(): Promise<SetUpKey> {
    const { qr_code, otp_code } = await this.oldGet<{ qr_code: string; otp_code: string }>(
      '/jsapi/user/2fa/get_qr_code',
    );
    if (!otp_code) throw new Error('The answer brings no key');
    return { qrCode: qr_code, otpCode: otp_code };
  }

  async setCodeFromAuthenticator(body: CodeOfApp) {
    const answer = await this.oldPost<{ is_enabled?: boolean }>('/jsapi/user/2fa/set_status', body);
    // Errors are a no here even when they say nothing.
    if ('errors' in answer) throw new RefusalException();
    if (answer.is_enabled === undefined) throw new Error('The answer says no state');
    return answer;
  }
}

declare module '@/core/http/ServerApi' {
  interface Api {
    UserTwoFactorAuth: TwoFactorAuth;
  }
}
