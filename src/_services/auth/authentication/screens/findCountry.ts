import { CountryList } from '@/ui/phone-input';

const OF_PHONE_NUMBERS = /^[\d+().\s-]*$/;

/** Finds the country by the calling code of a phone number. Returns none for e-mail addresses. */
export function findCountry(login: string) {
  const digits = login.replace(/^(\+|00)+/, '');
  if (!digits || !OF_PHONE_NUMBERS.test(login)) return undefined;
  return CountryList.find(({ dialCode }) => digits.startsWith(dialCode));
}
