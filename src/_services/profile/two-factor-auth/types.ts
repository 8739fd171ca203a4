import { ERequestStatus } from '@/core/redux/requestStatus';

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

export const twoFactorAuthState: TwoFactorAuthState = {
  qrCode: { qr: '', otp: '', requestStatus: ERequestStatus.INIT },
  authCode: { error: false, requestStatus: ERequestStatus.INIT },
};
