import { CountryList } from '@/ui/phone-input';

const PHONE_NUMBER = /^\+*[\d()./\s-]*$/;

/** Finds the country by the calling code of a phone number. Returns none for e-mail addresses. */
export function findCountry(login: string) {
  const digits = login.replace(/^(\+|00)+/, '');
  if (!digits || !PHONE_NUMBER.test(login)) return undefined;
  return CountryList.find(({ dialCode }) => digits.startsWith(dialCode));
}
