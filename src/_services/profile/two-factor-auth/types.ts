import { ERequestStatus } from '@/core/redux/requestStatus';

/** What an authenticator app needs to know. */
export interface SetUpKey {
  /** A picture to scan: JPEG in Base64. */
  qrCode: string;
  /** The same key as text. */
  otpCode: string;
}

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
