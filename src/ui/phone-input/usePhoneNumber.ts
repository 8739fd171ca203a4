import { useState } from 'react';
import { useSelector } from 'react-redux';
import { getInitDataPhoneIsoExcludeSelector, getInitDataRemoteCountryCodeSelector } from '@/core/init-data/selectors';
import { useLayoutEffectOn } from '@/core/useEffectOn';
import { CountryList, type PhoneCountry } from './countryList';
import { usePhoneData } from './usePhoneData';

/** Maximum length of a number, with its "+" but without spaces. */
const MAX_LENGTH = 16;

interface PhoneNumber {
  /** "+" and digits. The "+" may be missing while the number is incomplete. */
  number?: string;
  /** Everything typed so far. It is parsed as a whole after each key. */
  typed?: string;
  /** Unformatted text of the field, while formatting would move the cursor or the dialling code is still a guess. */
  draft?: string;
}

/** Converts a text such as "0049 151" to "+49151". The text has to start with a dialling code. */
const toInternational = (text: string) =>
  text
    .replace('(0)', '')
    .replace(/[^\d+]/g, '')
    // Only the last "+" counts.
    .replace(/^.*\+/, '+')
    // Replaces "00" or adds a missing "+".
    .replace(/^\+?(00|(?=\d))/, '+');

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
    // Without `mayLackCode`, only the "+" of the dialling code can be missing.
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

  // Corrects a value such as "0049-151". A layout effect runs before the next key press.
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

  const getNextPhone = (newText: string) => {
    const isDraft = mayBeLocal(newText) || isEditedInside(text, newText);
    return isDraft
      ? { ...parse(phoneFunctions?.dropOldCode(newText) ?? newText), draft: newText }
      : parse(removeFormatting(newText));
  };

  return {
    countries,
    country,
    text,
    removeFormatting,
    handleText: (newText: string) => {
      const next = getNextPhone(newText);
      const isShorter = next.number.length < number.length;
      // A number that is already too long can still be shortened.
      if (next.number.length <= MAX_LENGTH || isShorter) changePhone(next);
    },
    selectCountry: ({ iso2, dialCode }: PhoneCountry) => {
      const { typed = '' } = phone;
      const currentCode = `+${country?.dialCode}`;
      const localNumber = number.startsWith(currentCode)
        ? number.slice(currentCode.length)
        : // Drops a number with an unknown dialling code.
          number.replace(/^\+.*/, '');
      setPickedIso2(iso2);
      changePhone(parse(`+${dialCode}${mayBeLocal(typed) ? typed : localNumber}`, iso2));
    },
    formatAfterEdit: () => setPhone({ ...phone, draft: undefined }),
  };
}

const findByIso2 = (countries: PhoneCountry[], iso2?: string) => countries.find((country) => country.iso2 === iso2);

function useCountries(onlyCountries?: string[]) {
  const excluded = useSelector(getInitDataPhoneIsoExcludeSelector);
  const excludedCodes = new Set(excluded?.map((iso2) => iso2.toLowerCase()));
  const only = onlyCountries && new Set(onlyCountries.map((iso2) => iso2.toLowerCase()));
  return CountryList.filter(({ iso2 }) => !excludedCodes.has(iso2) && (!only || only.has(iso2)));
}

/** Whether the player edited the text before its end, instead of pasting a new number over it. */
function isEditedInside(text: string, newText: string) {
  // With a digit, browsers may also remove the space after it.
  const isOneKeyPress = Math.abs(newText.length - text.length) <= 2;
  return (
    newText.at(-1) === text.at(-1) &&
    !newText.startsWith(text) &&
    !text.startsWith(newText) &&
    (newText.includes('+') || isOneKeyPress)
  );
}
