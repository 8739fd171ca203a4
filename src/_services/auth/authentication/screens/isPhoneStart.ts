import { CountryList } from '@/ui/phone-input';

/** Whether a text contains nothing but what phone numbers contain. */
export const isPhoneLike = (text: string) => /^\+*[\d()./\s\p{Pd}]*$/u.test(text);

/** Whether a text begins like a phone number: with a calling code, or with three digits as in "0151". */
export function isPhoneStart(text: string) {
  const start = text.replace(/^(\+|\(|00)+/, '');
  return isPhoneLike(text) && (/^\d{3}/.test(start) || CountryList.some(({ dialCode }) => start.startsWith(dialCode)));
}
