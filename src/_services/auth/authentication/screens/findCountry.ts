import { CountryList } from '@/ui/phone-input';

const OF_PHONE_NUMBERS = /^[\d+().\s-]*$/;

/** The country whose calling code a login begins with. One that holds a letter or "@" is an address, not a number. */
export function findCountry(login: string) {
  const digits = login.replace(/^(\+|00)+/, '');
  if (!digits || !OF_PHONE_NUMBERS.test(login)) return undefined;
  return CountryList.find(({ dialCode }) => digits.startsWith(dialCode));
}
