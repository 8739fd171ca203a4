export { Captcha } from './Captcha';
export { LocalCaptcha, type LocalCaptchaProps } from './LocalCaptcha';
export { RecaptchaV3 } from './RecaptchaV3';
