import { CountryList } from '@/ui/phone-input';

export const hasOnlyPhoneCharacters = (text: string) => /^\+*[\d()./\s\p{Pd}]*$/u.test(text);

/** Number of digits in a date. E-mail addresses may begin with one, as in "21.07.1990@example.org". */
const DATE_LENGTH = 8;

/**
 * Whether a text begins like a phone number: with a calling code, with three digits as in "0151", or with more digits
 * than a date as in "(21) 99876-5432".
 */
export function isPhoneStart(text: string) {
  if (!hasOnlyPhoneCharacters(text)) return false;
  const start = text.replace(/^(\+|\(|00)+/, '');
  return (
    /^\d{3}/.test(start) ||
    start.replace(/\D/g, '').length > DATE_LENGTH ||
    CountryList.some(({ dialCode }) => start.startsWith(dialCode))
  );
}
