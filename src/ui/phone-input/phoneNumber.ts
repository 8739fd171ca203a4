import { AsYouType, type CountryCode, parsePhoneNumberFromString } from 'libphonenumber-js/core';
import metadata from 'libphonenumber-js/metadata.min.json';
import mobileMetadata from 'libphonenumber-js/metadata.mobile.json';
import { toLatinDigits } from '@/core/locale/toLatinDigits';

const phoneOf = (text: string, iso2?: string) => {
  const phone = new AsYouType(iso2?.toUpperCase() as CountryCode | undefined, metadata);
  return { phone, formatted: phone.input(text) };
};

/**
 * "+" and digits of a text, however it is written; a number without a dialling code is one of the given country.
 * A field that begins with a dialling code may have a whole number typed behind it.
 */
export function readNumber(typed: string, iso2?: string): string {
  const text = toLatinDigits(typed)
    .replace(/[^\d+]/g, '')
    .replace(/^.*\+/, '+')
    // No dialling code begins with a zero.
    .replace(/^\+0/, '0');
  // What may still become "00", the other way to write "+".
  if (/^(\+|0{0,2})$/.test(text)) return text;

  const dialled = text.replace(/^00/, '+');
  const { phone } = phoneOf(dialled, iso2);
  const prefix = `+${phone.getCallingCode()}`;
  if (dialled.startsWith(`${prefix}00`)) return readNumber(dialled.slice(prefix.length), iso2);

  const number = phone.getNumberValue();
  // Nobody knows whose number it is until it has a dialling code.
  if (!number || number.startsWith('+0')) return text.replace(/^(?=[1-9])/, '+');
  return withoutRepeatedCode(number);
}

/** "+49 49 151…" is a mobile number whose dialling code was typed again, while 491 may also be a city's code. */
function withoutRepeatedCode(number: string) {
  const code = phoneOf(number).phone.getCallingCode() ?? '';
  const once = number.replace(`+${code}${code}`, `+${code}`);
  return once !== number && parsePhoneNumberFromString(once, mobileMetadata)?.isValid() ? once : number;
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
