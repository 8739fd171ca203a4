import { optional, type Read, record, text } from '@/core/http/readers';

/** `captcha_img` is the picture's URL. */
export const captchaData = record({ captcha_img: optional(text()) });
export type CaptchaData = Read<typeof captchaData>;
