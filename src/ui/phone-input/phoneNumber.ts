import { AsYouType, type CountryCode, parsePhoneNumberFromString } from 'libphonenumber-js/core';
import metadata from 'libphonenumber-js/metadata.min.json';
import mobileMetadata from 'libphonenumber-js/metadata.mobile.json';
import { toLatinDigits } from '@/core/locale/toLatinDigits';

const parse = (text: string, iso2?: string) => {
  const parser = new AsYouType(iso2?.toUpperCase() as CountryCode | undefined, metadata);
  return { parser, formatted: parser.input(text) };
};

/**
 * Parses a text into "+" and digits. Numbers without a dialling code belong to the given country. Also handles a complete
 * number that was typed after the dialling code that the field starts with.
 */
export function readNumber(typed: string, iso2?: string): string {
  const text = toLatinDigits(typed)
    .replace(/[^\d+]/g, '')
    .replace(/^.*\+/, '+')
    // Dialling codes don't start with a zero.
    .replace(/^\+0/, '0');
  // May still become "00", which is the same as "+".
  if (/^(\+|0{0,2})$/.test(text)) return text;

  const dialled = text.replace(/^00/, '+');
  const { parser } = parse(dialled, iso2);
  const prefix = `+${parser.getCallingCode()}`;
  if (dialled.startsWith(`${prefix}00`)) return readNumber(dialled.slice(prefix.length), iso2);

  const number = parser.getNumberValue();
  // Without a country, an unfinished number is returned as typed.
  if (!number || number.startsWith('+0')) return text.replace(/^(?=[1-9])/, '+');
  return withoutRepeatedCode(number);
}

/**
 * Removes a dialling code that was typed twice, such as "+49 49 151…". Only for valid mobile numbers, since the repeated
 * digits may also be an area code.
 */
function withoutRepeatedCode(number: string) {
  const code = parse(number).parser.getCallingCode() ?? '';
  const once = number.replace(`+${code}${code}`, `+${code}`);
  return once !== number && parsePhoneNumberFromString(once, mobileMetadata)?.isValid() ? once : number;
}

/** Formats a number with spaces, grouped as usual in its country. */
export const formatNumber = (number: string) =>
  parse(number)
    .formatted.replace(/[^\d+]+/g, ' ')
    .trim();

/** Finds the country of a number, which may be incomplete. If countries share the dialling code, `iso2` is preferred. */
export function findCountry(number: string, iso2?: string) {
  const { parser } = parse(number);
  const country = parser.getCountry();
  const candidates = metadata.country_calling_codes[parser.getCallingCode() ?? ''] ?? [];
  const preferred = candidates.find((candidate) => candidate.toLowerCase() === iso2);
  return (country ?? preferred ?? candidates[0])?.toLowerCase();
}

/** Formats a complete number in its international form. Returns false if it isn't valid. */
export function formatCompleteNumber(number: string) {
  const phone = parsePhoneNumberFromString(number, metadata);
  return phone?.isValid() ? phone.formatInternational() : false;
}
