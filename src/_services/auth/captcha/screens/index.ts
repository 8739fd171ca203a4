export { Captcha } from './Captcha';
export { LocalCaptcha } from './LocalCaptcha';
export { RecaptchaV3 } from './RecaptchaV3';
