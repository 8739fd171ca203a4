import { RefusalException } from '@/core/http/exceptions';
import { asSent, flag, record, required } from '@/core/http/readers';
import { ServerApi } from '@/core/http/ServerApi';
import { setUpKey } from './records';
import type { SetUpKey } from './types';

interface CodeOfApp {
  /** The state that is wanted. */
  status: 'enabled' | 'disabled';
  two_fv_code: string;
}

export class TwoFactorAuth extends ServerApi {
  async getQrCode(): Promise<SetUpKey> {
    const { qr_code, otp_code } = await this.get('/jsapi/user/2fa/get_qr_code', setUpKey);
    return { qrCode: qr_code, otpCode: otp_code };
  }

  /** Gives the state that is now in force. */
  async setCodeFromAuthenticator(body: CodeOfApp) {
    // A server may leave out a no, but whoever gets no yes must not throw away a key that the next sign-in may ask for.
    const state = body.status === 'enabled' ? required(flag()) : flag();
    const answer = await this.post('/jsapi/user/2fa/set_status', body, record({ is_enabled: state, errors: asSent() }));
    // Errors are a no here even when they say nothing.
    if (answer.errors !== undefined) throw new RefusalException();
    return answer;
  }
}

declare module '@/core/http/ServerApi' {
  interface Api {
    UserTwoFactorAuth: TwoFactorAuth;
  }
}
