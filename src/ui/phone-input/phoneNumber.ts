import { AsYouType, type CountryCode, parsePhoneNumberFromString } from 'libphonenumber-js/core';
import metadata from 'libphonenumber-js/metadata.min.json';
import mobileMetadata from 'libphonenumber-js/metadata.mobile.json';
import { toLatinDigits } from '@/core/language/toLatinDigits';

const toCountryCode = (iso2?: string) => iso2?.toUpperCase() as CountryCode | undefined;

/** `iso2` is the country of numbers without a dialling code. */
const parse = (text: string, iso2?: string) => {
  const parser = new AsYouType(toCountryCode(iso2), metadata);
  return { parser, formatted: parser.input(text) };
};

/** Returns "+" and digits. Of two dialling codes, the second one counts: "+49 +43 660…" becomes "+43660…". */
export function readNumber(typed: string, iso2?: string): string {
  const text = toLatinDigits(typed)
    .replace(/[^\d+]/g, '')
    .replace(/^.*\+/, '+')
    // No dialling code starts with a zero, so the "+" is dropped.
    .replace(/^\+0/, '0');
  // "0" may still become "00", which means "+".
  if (/^(\+|0{0,2})$/.test(text)) return text;

  const withPlus = text.replace(/^00/, '+');
  const { parser } = parse(withPlus, iso2);
  const dialCode = `+${parser.getCallingCode()}`;
  if (withPlus.startsWith(`${dialCode}00`)) return readNumber(withPlus.slice(dialCode.length), iso2);

  const number = parser.getNumberValue();
  // Without a known country, only a missing "+" is added.
  if (!number || number.startsWith('+0')) return text.replace(/^(?=[1-9])/, '+');
  return withoutLocalStart(number);
}

/**
 * Removes a repeated dialling code, as in "+49 49 151…", or a domestic prefix, as in "+7 8 912…". Both can also be an
 * area code, so they are only removed if a valid mobile number remains.
 */
function withoutLocalStart(number: string) {
  const code = `+${parse(number).parser.getCallingCode()}`;
  const local = number.slice(code.length);
  const withoutCode = number.replace(code + code.slice(1), code);
  const defaultCountry = toCountryCode(findCountry(number));
  const withoutPrefix = parsePhoneNumberFromString(local, { defaultCountry }, mobileMetadata)?.number;
  const isShorterMobile = (shorter = '') => shorter.length < number.length && isMobile(shorter);
  return [withoutCode, withoutPrefix].find(isShorterMobile) ?? number;
}

const isMobile = (number: string) => parsePhoneNumberFromString(number, mobileMetadata)?.isValid();

/** Replaces the old dialling code by one that was typed in front of it: "+49+34 151…" becomes "+49 151…". */
export function dropOldCode(text: string) {
  const [, typed = '', old = ''] = /^(.*\d.*)(\+.*)$/.exec(text) ?? [];
  if (!typed) return text;
  // Typed without a code, "151 778…" became "+1 517 78…": then the "1" belongs to the number.
  const complete = typed + old.slice(1);
  return isMobile(complete) ? complete : typed + old.replace(`+${parse(old).parser.getCallingCode()}`, '');
}

/** If the text isn't a mobile number of the country `iso2`, its first digits are read as a dialling code. */
export function readLocalOrForeignNumber(typed: string, iso2?: string) {
  const number = readNumber(typed, iso2);
  return !number || isMobile(number) ? number : readNumber(`+${typed}`, iso2);
}

export const formatNumber = (number: string) =>
  parse(number)
    .formatted.replace(/[^\d+]+/g, ' ')
    .trim();

export function findCountry(number: string, iso2?: string) {
  const { parser } = parse(number);
  const country = parser.getCountry();
  const candidates = metadata.country_calling_codes[parser.getCallingCode() ?? ''] ?? [];
  const preferred = candidates.find((candidate) => candidate.toLowerCase() === iso2);
  return (country ?? preferred ?? candidates[0])?.toLowerCase();
}

export function formatCompleteNumber(number: string) {
  const phone = parsePhoneNumberFromString(number, metadata);
  return phone?.isValid() ? phone.formatInternational() : false;
}
