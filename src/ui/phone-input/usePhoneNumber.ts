import { useState } from 'react';
import { useSelector } from 'react-redux';
import { getInitDataPhoneIsoExcludeSelector, getInitDataRemoteCountryCodeSelector } from '@/core/init-data/selectors';
import { useLayoutEffectOn } from '@/core/useEffectOn';
import { CountryList, type PhoneCountry } from './countryList';
import { usePhoneData } from './usePhoneData';

/** Maximum length of a number, with its "+" but without spaces. */
const MAX_LENGTH = 16;

interface PhoneNumber {
  /**
   * "+" and digits. The "+" may be missing while the number is incomplete. Undefined until the field gets a value or
   * something is typed.
   */
  number?: string;
  /**
   * Everything typed so far. It is parsed as a whole after each key, so that typing and pasting give the same result.
   */
  typed?: string;
  /**
   * The field's text while it isn't formatted: a text that the player edits in the middle, since formatting would move
   * the cursor, or a number that may be local, since the dialling code is still a guess.
   */
  draft?: string;
}

/**
 * Converts a text such as "0049 151" to "+49151". The text has to start with a dialling code. For other texts there is
 * `readNumber`, but only after the number formats have loaded.
 */
const toInternational = (text: string) =>
  text
    .replace('(0)', '')
    .replace(/[^\d+]/g, '')
    // Only the last "+" counts.
    .replace(/^.*\+/, '+')
    // Replaces "00" or adds a missing "+".
    .replace(/^\+?(00|(?=\d))/, '+');

/** State of a phone field: its text, its country and the handlers for changes. `PhoneInput` explains `mayLackCode`. */
export function usePhoneNumber(
  value = '',
  onlyCountries?: string[],
  onChange?: (text: string) => void,
  mayLackCode = false,
) {
  /** Undefined until the number formats have loaded. */
  const phoneFunctions = usePhoneData();
  const countries = useCountries(onlyCountries);
  /** Country of the player's connection. */
  const remoteIso2 = useSelector(getInitDataRemoteCountryCodeSelector)?.toLowerCase();
  const [pickedIso2, setPickedIso2] = useState<string>();
  const [lastValue, setLastValue] = useState(value);
  const mayBeLocal = (text: string) => mayLackCode && !/^(\+|00)/.test(text);
  const fromValue = (): PhoneNumber => {
    if (!value) return {};
    const number = toInternational(value);
    // Without `mayLackCode`, the value starts with a dialling code, even if its "+" is missing.
    return { number, typed: mayLackCode ? value : number, draft: mayBeLocal(value) ? value : undefined };
  };
  const [phone, setPhone] = useState(fromValue);
  if (lastValue !== value) {
    setLastValue(value);
    // Ignores the field's own changes, which the form may return with other separators.
    if (toInternational(value) !== toInternational(phone.number ?? '')) setPhone(fromValue());
  }

  // Without `onlyCountries`, the first country would be an arbitrary choice.
  const selectedCountry = findByIso2(countries, pickedIso2 ?? remoteIso2) ?? (onlyCountries && countries[0]);
  // A number without a dialling code belongs to the selected country.
  const country =
    phone.number?.startsWith('+') && phoneFunctions
      ? findByIso2(CountryList, phoneFunctions.findCountry(phone.number, selectedCountry?.iso2))
      : selectedCountry;

  const number = phone.number ?? (selectedCountry ? `+${selectedCountry.dialCode}` : '');
  const format = (text: string) => phoneFunctions?.formatNumber(text) ?? text;
  const text = phone.draft ?? format(number);

  const changePhone = (next: PhoneNumber & { number: string }) => {
    setPhone(next);
    onChange?.(format(next.number));
  };
  const parse = (typed: string, iso2 = selectedCountry?.iso2) => {
    const read = mayLackCode ? phoneFunctions?.readLocalOrForeignNumber : phoneFunctions?.readNumber;
    return { typed, number: read?.(typed, iso2) ?? toInternational(typed) };
  };

  // Corrects a value such as "0049-151", and does so again once the number formats have loaded. A layout effect runs
  // before the next key press.
  useLayoutEffectOn(
    () => {
      if (phone.typed === undefined) return;
      const next = parse(phone.typed);
      if (next.number !== value.replace(/\s/g, '')) changePhone({ ...phone, ...next });
    },
    phoneFunctions,
    value,
  );

  /** Removes our formatting from the field's new text, if the player only added characters at the end. */
  const removeFormatting = (newText: string) =>
    newText.startsWith(text) ? (phone.typed ?? number) + newText.slice(text.length) : newText;

  // A dialling code that is typed in front of the old one replaces it (`dropOldCode`).
  const getNextNumber = (newText: string) =>
    mayBeLocal(newText) || isEditedInside(text, newText)
      ? { ...parse(phoneFunctions?.dropOldCode(newText) ?? newText), draft: newText }
      : parse(removeFormatting(newText));

  return {
    countries,
    country,
    text,
    /** For new texts that aren't numbers, such as an e-mail address. Not needed before `handleText`. */
    removeFormatting,
    /** Call this with the field's new text after each change. */
    handleText: (newText: string) => {
      const next = getNextNumber(newText);
      const isShorter = next.number.length < number.length;
      // A number that is already too long can still be shortened.
      if (next.number.length <= MAX_LENGTH || isShorter) changePhone(next);
    },
    /** Replaces the dialling code by that of another country. */
    selectCountry: ({ iso2, dialCode }: PhoneCountry) => {
      const { typed = '' } = phone;
      const currentCode = `+${country?.dialCode}`;
      // A number with an unknown dialling code is dropped, since its local part can't be found. A number without a
      // dialling code is kept.
      const localNumber = number.startsWith(currentCode)
        ? number.slice(currentCode.length)
        : number.replace(/^\+.*/, '');
      setPickedIso2(iso2);
      changePhone(parse(`+${dialCode}${mayBeLocal(typed) ? typed : localNumber}`, iso2));
    },
    /** Call this when the field loses the focus. Formats a text that wasn't formatted during editing. */
    formatAfterEdit: () => setPhone({ ...phone, draft: undefined }),
  };
}

const findByIso2 = (countries: PhoneCountry[], iso2?: string) => countries.find((country) => country.iso2 === iso2);

/** Countries allowed by the server and by `onlyCountries`. */
function useCountries(onlyCountries?: string[]) {
  const excluded = useSelector(getInitDataPhoneIsoExcludeSelector);
  const excludedCodes = new Set(excluded?.map((iso2) => iso2.toLowerCase()));
  const only = onlyCountries && new Set(onlyCountries.map((iso2) => iso2.toLowerCase()));
  return CountryList.filter(({ iso2 }) => !excludedCodes.has(iso2) && (!only || only.has(iso2)));
}

/**
 * Whether the player edited the text before its end, so that the last character is still the same. A text without "+",
 * such as "0151…", may instead be a new number that was pasted over the old one. It only counts as edited if its length
 * differs by at most two, as after one key press: with a digit, browsers may also remove the space after it.
 */
const isEditedInside = (text: string, newText: string) =>
  newText.at(-1) === text.at(-1) &&
  !newText.startsWith(text) &&
  !text.startsWith(newText) &&
  (newText.includes('+') || Math.abs(newText.length - text.length) <= 2);
