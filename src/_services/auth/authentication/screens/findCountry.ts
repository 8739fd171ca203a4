import { CountryList } from '@/ui/phone-input';

/** Whether a text looks like a phone number, even one without a calling code. */
export const isPhoneLike = (text: string) => /^\+*[\d()./\s-]*$/.test(text);

/** Finds the country by the calling code of a phone number. Returns none for e-mail addresses. */
export function findCountry(login: string) {
  const digits = login.replace(/^(\+|00)+/, '');
  if (!digits || !isPhoneLike(login)) return undefined;
  return CountryList.find(({ dialCode }) => digits.startsWith(dialCode));
}
