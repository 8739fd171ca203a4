import { ERequestStatus } from '@/core/redux/requestStatus';

/** Setup key for an authenticator app. */
export interface SetUpKey {
  /** QR code as a Base64-encoded JPEG. */
  qrCode: string;
  /** The same key as text. */
  otpCode: string;
}

export interface TwoFactorAuthState {
  /** The loaded `SetUpKey`: `qr` is its `qrCode`, and `otp` its `otpCode`. */
  qrCode: { qr: string; otp: string; requestStatus: ERequestStatus };
  /** Status of sending a code from the authenticator app. */
  authCode: {
    /** False unless the last request failed. */
    error: string | false;
    requestStatus: ERequestStatus;
  };
}

export const twoFactorAuthState: TwoFactorAuthState = {
  qrCode: { qr: '', otp: '', requestStatus: ERequestStatus.INIT },
  authCode: { error: false, requestStatus: ERequestStatus.INIT },
};
