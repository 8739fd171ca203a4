import { countries } from '@/core/global/countries';

export interface PhoneCountry {
  /** English name. */
  name: string;
  /** ISO code in lower case. */
  iso2: string;
  /** Digits, without "+". */
  dialCode: string;
}

export const CountryList: PhoneCountry[] = countries.map(({ name, code, phoneCode }) => ({
  name,
  iso2: code.toLowerCase(),
  dialCode: phoneCode,
}));
