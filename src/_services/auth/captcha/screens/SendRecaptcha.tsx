export interface SendRecaptchaProps {
  siteKey: string;
  type: 'user_login' | 'user_register';
}

/** The page of reCAPTCHA, without anything to see: it gives a token each time a form asks for one. */
export default function SendRecaptcha(_: SendRecaptchaProps) {
  return null;
}
