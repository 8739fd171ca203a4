import { optional, type Read, record, text } from '@/core/http/readers';

/** `captcha_img` is the address of the picture. */
export const captchaData = record({ captcha_img: optional(text()) });
export type CaptchaData = Read<typeof captchaData>;
