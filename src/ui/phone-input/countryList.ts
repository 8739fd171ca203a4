import { countries } from '@/core/global/countries';

export interface PhoneCountry {
  /** In English. */
  name: string;
  /** Two letters in lower case. */
  iso2: string;
  /** Digits, without "+". */
  dialCode: string;
}

/** Every country that a phone number can have, by its English name. */
export const CountryList: PhoneCountry[] = countries.map(({ name, code, phoneCode }) => ({
  name,
  iso2: code.toLowerCase(),
  dialCode: phoneCode,
}));
