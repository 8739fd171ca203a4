import { useState } from 'react';
import { useSelector } from 'react-redux';
import { getInitDataPhoneIsoExcludeSelector, getInitDataRemoteCountryCodeSelector } from '@/core/init-data/selectors';
import { useLayoutOnChange } from '@/core/useOnChange';
import { CountryList, type PhoneCountry } from './countryList';
import { usePhoneData } from './usePhoneData';

/** Maximum length without separators. */
const MAX_LENGTH = 16;

interface PhoneNumber {
  /** "+" and digits. Undefined until something is typed. */
  number?: string;
  /** Everything typed so far. It is parsed as a whole after each key, so that typing and pasting give the same result. */
  typed?: string;
  /** The unformatted text while it is edited in the middle. Formatting it would move the cursor. */
  draft?: string;
}

const toNumber = (text: string) =>
  text
    .replace(/[^\d+]/g, '')
    .replace(/^.*\+/, '+')
    .replace(/^\+?(00|(?=\d))/, '+');

const start = (value: string): PhoneNumber => (value ? { number: toNumber(value) } : {});

/** State of a phone field: its text, its country and the handlers for changes. */
export function usePhoneNumber(value = '', onlyCountries?: string[], onChange?: (text: string) => void) {
  const data = usePhoneData();
  const countries = useCountries(onlyCountries);
  const remoteCountry = useSelector(getInitDataRemoteCountryCodeSelector)?.toLowerCase();
  const [picked, setPicked] = useState<string>();
  const [lastValue, setLastValue] = useState(value);
  const [phone, setPhone] = useState(() => start(value));
  if (lastValue !== value) {
    setLastValue(value);
    // Ignores the field's own changes, which the form may return with other separators.
    if (toNumber(value) !== toNumber(phone.number ?? '')) setPhone(start(value));
  }

  const selectedCountry = find(countries, picked ?? remoteCountry) ?? (onlyCountries && countries[0]);
  // Without a dialling code, the number belongs to the selected country.
  const country =
    phone.number?.startsWith('+') && data
      ? find(CountryList, data.findCountry(phone.number, selectedCountry?.iso2))
      : selectedCountry;

  const number = phone.number ?? (selectedCountry ? `+${selectedCountry.dialCode}` : '');
  const format = (text: string) => data?.formatNumber(text) ?? text;
  const text = phone.draft ?? format(number);

  const change = (next: PhoneNumber & { number: string }) => {
    setPhone(next);
    onChange?.(next.draft ?? format(next.number));
  };
  const parse = (typed: string) => ({
    typed,
    number: data?.readNumber(typed, selectedCountry?.iso2) ?? toNumber(typed),
  });

  const parseAgain = () => data && phone.typed !== undefined && change(parse(phone.typed));
  // Before the next key: a later effect would overwrite what was typed meanwhile.
  useLayoutOnChange(parseAgain, data);

  return {
    countries,
    country,
    text,
    type: (changed: string) => {
      const isAppended = changed.startsWith(text);
      const next = isEditedInside(text, changed)
        ? { number: toNumber(changed), draft: changed }
        : parse(isAppended ? (phone.typed ?? number) + changed.slice(text.length) : changed);
      if (next.number.length <= MAX_LENGTH || next.number.length < number.length) change(next);
    },
    /** Replaces the dialling code by that of another country. */
    pick: ({ iso2, dialCode }: PhoneCountry) => {
      const code = `+${country?.dialCode}`;
      const own = number.startsWith(code) ? number.slice(code.length) : number.replace(/^\+.*/, '');
      setPicked(iso2);
      change(parse(`+${dialCode}${own}`));
    },
    /** Formats the text after the field has lost the focus. */
    finish: () => phone.draft !== undefined && change(parse(phone.draft)),
  };
}

const find = (countries: PhoneCountry[], iso2?: string) => countries.find((country) => country.iso2 === iso2);

/** Countries allowed by the server and by `onlyCountries`. */
function useCountries(onlyCountries?: string[]) {
  const excluded = useSelector(getInitDataPhoneIsoExcludeSelector);
  const excludedCodes = new Set(excluded?.map((iso2) => iso2.toLowerCase()));
  const only = onlyCountries && new Set(onlyCountries.map((iso2) => iso2.toLowerCase()));
  return CountryList.filter(({ iso2 }) => !excludedCodes.has(iso2) && (!only || only.has(iso2)));
}

/** Whether the text was changed before its end. */
const isEditedInside = (text: string, typed: string) =>
  typed.startsWith('+') && !typed.startsWith(text) && !text.startsWith(typed) && typed.at(-1) === text.at(-1);
