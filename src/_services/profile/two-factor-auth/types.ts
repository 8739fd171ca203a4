import type { ERequestStatus } from '@/core/redux/requestStatus';

export interface TwoFactorAuthState {
  qrCode: {
    /** JPEG in Base64. */
    qr: string;
    /** The same key as text. */
    otp: string;
    requestStatus: ERequestStatus;
  };
  authCode: { error: string | false; requestStatus: ERequestStatus };
}
