import { ServerErrorException } from '@/core/http/exceptions';
import { flag, record, required } from '@/core/http/readers';
import { ServerApi } from '@/core/http/ServerApi';
import { twoFactorKey } from './records';
import type { SetUpKey } from './types';

interface StatusChange {
  status: 'enabled' | 'disabled';
  two_fv_code: string;
}

export class TwoFactorAuth extends ServerApi {
  async getQrCode(): Promise<SetUpKey> {
    const { qr_code, otp_code } = await this.get('/jsapi/user/2fa/get_qr_code', twoFactorKey);
    return { qrCode: qr_code, otpCode: otp_code };
  }

  /** Switches two-factor authentication on or off. */
  async setCodeFromAuthenticator(body: StatusChange) {
    // The server omits `is_enabled` when it is false.
    const isEnabledReader = body.status === 'enabled' ? required(flag()) : flag();
    const response = await this.post('/jsapi/user/2fa/set_status', body, record({}));
    // Any `errors` field means a failure, even an empty one or null.
    if ('errors' in response) throw new ServerErrorException();
    return record({ is_enabled: isEnabledReader })(response);
  }
}

declare module '@/core/http/ServerApi' {
  interface Api {
    UserTwoFactorAuth: TwoFactorAuth;
  }
}
