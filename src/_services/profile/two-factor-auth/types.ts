import { ERequestStatus } from '@/core/redux/requestStatus';

/** Setup key for an authenticator app. */
export interface SetUpKey {
  /** QR code as a Base64-encoded JPEG. */
  qrCode: string;
  /** The same key as text. */
  otpCode: string;
}

export interface TwoFactorAuthState {
  qrCode: { qr: string; otp: string; requestStatus: ERequestStatus };
  authCode: {
    error: string | false;
    requestStatus: ERequestStatus;
  };
}

export const twoFactorAuthState: TwoFactorAuthState = {
  qrCode: { qr: '', otp: '', requestStatus: ERequestStatus.INIT },
  authCode: { error: false, requestStatus: ERequestStatus.INIT },
};
