import { record, required, text } from '@/core/http/readers';

/** Setup key for an authenticator app. */
export const twoFactorKey = record({
  /** QR code as a Base64-encoded JPEG. */
  qr_code: text(''),
  /** The same key as text. */
  otp_code: required(text()),
});
