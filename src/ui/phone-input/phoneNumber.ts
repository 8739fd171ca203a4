import { AsYouType, type CountryCode, parsePhoneNumberFromString } from 'libphonenumber-js/core';
import metadata from 'libphonenumber-js/metadata.min.json';

const phoneOf = (text: string, iso2?: string) => {
  const phone = new AsYouType(iso2?.toUpperCase() as CountryCode | undefined, metadata);
  return { phone, formatted: phone.input(text) };
};

/** "+" and digits of what was typed; a number without a dialling code is one of the given country. */
export function readNumber(typed: string, iso2?: string) {
  // Someone who types a whole number behind the dialling code that was there means the new one.
  const text = typed.replace(/^.*\+(?=\d)/, '+').replace(/(?!^)\+/g, '');
  // What may still become "00", the other way to write "+".
  if (/^(\+|0{0,2})$/.test(text)) return text;
  // Nobody knows whose number it is until it has a dialling code.
  return phoneOf(text, iso2).phone.getNumberValue() ?? text.replace(/\D/g, '').replace(/^(?=[1-9])/, '+');
}

/** In the country's own groups, parted by spaces alone. */
export const formatNumber = (number: string) =>
  phoneOf(number)
    .formatted.replace(/[^\d+]+/g, ' ')
    .trim();

/** The country of a number that may still be incomplete; of several with one dialling code the given one is kept. */
export function findCountry(number: string, iso2?: string) {
  const { phone } = phoneOf(number);
  const country = phone.getCountry();
  const candidates = metadata.country_calling_codes[phone.getCallingCode() ?? ''] ?? [];
  const kept = candidates.find((candidate) => candidate.toLowerCase() === iso2);
  return (country ?? kept ?? candidates[0])?.toLowerCase();
}

/** A whole number in its international form, or false when no country has such a one. */
export function showWholeNumber(number: string) {
  const phone = parsePhoneNumberFromString(number, metadata);
  return phone?.isValid() ? phone.formatInternational() : false;
}
