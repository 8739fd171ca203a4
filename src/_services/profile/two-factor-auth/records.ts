import { record, required, text } from '@/core/http/readers';

/** What an authenticator app needs to know. */
export const setUpKey = record({
  /** A picture to scan: JPEG in Base64. */
  qr_code: text(),
  /** The same key as text. */
  otp_code: required(text()),
});
