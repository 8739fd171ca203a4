import { useState } from 'react';
import { useSelector } from 'react-redux';
import { getInitDataPhoneIsoExcludeSelector, getInitDataRemoteCountryCodeSelector } from '@/core/init-data/selectors';
import { useOnChange } from '@/core/useOnChange';
import { CountryList, type PhoneCountry } from './countryList';
import { usePhoneData } from './usePhoneData';

/** Of a number without separators. */
const MAX_LENGTH = 16;

interface PhoneNumber {
  /** "+" and digits; undefined before anything was typed. */
  number?: string;
  /** All that was typed for it, which each key continues: so it reads like a text that is pasted at once. */
  typed?: string;
  /** The text as it was left while something changes in its middle, so that the cursor stays there. */
  draft?: string;
}

const toNumber = (text: string) =>
  text
    .replace(/[^\d+]/g, '')
    .replace(/^.*\+/, '+')
    .replace(/^\+?(00|(?=\d))/, '+');

const start = (value: string): PhoneNumber => (value ? { number: toNumber(value) } : {});

/** The state of a phone field: what it shows, whose number that is, and what each change makes of it. */
export function usePhoneNumber(value = '', onlyCountries?: string[], onChange?: (text: string) => void) {
  const data = usePhoneData();
  const countries = useCountries(onlyCountries);
  const remoteCountry = useSelector(getInitDataRemoteCountryCodeSelector)?.toLowerCase();
  const [picked, setPicked] = useState<string>();
  const [given, setGiven] = useState(value);
  const [phone, setPhone] = useState(() => start(value));
  if (given !== value) {
    setGiven(value);
    // What the form gives back is known, but for its formatting.
    if (toNumber(value) !== toNumber(phone.number ?? '')) setPhone(start(value));
  }

  const home = find(countries, picked ?? remoteCountry) ?? (onlyCountries && countries[0]);
  // Until there is a dialling code, the number is one of the chosen country.
  const country =
    phone.number?.startsWith('+') && data ? find(CountryList, data.findCountry(phone.number, home?.iso2)) : home;

  const number = phone.number ?? (home ? `+${home.dialCode}` : '');
  const format = (text: string) => data?.formatNumber(text) ?? text;
  const text = phone.draft ?? format(number);

  const change = (next: PhoneNumber & { number: string }) => {
    setPhone(next);
    onChange?.(next.draft ?? format(next.number));
  };
  const read = (typed: string) => ({ typed, number: data?.readNumber(typed, home?.iso2) ?? toNumber(typed) });

  const readAgain = () => data && phone.typed !== undefined && change(read(phone.typed));
  useOnChange(readAgain, data);

  return {
    countries,
    country,
    text,
    type: (changed: string) => {
      const isContinued = changed.startsWith(text);
      const next = isWithin(text, changed)
        ? { number: toNumber(changed), draft: changed }
        : read(isContinued ? (phone.typed ?? number) + changed.slice(text.length) : changed);
      if (next.number.length <= MAX_LENGTH || next.number.length < number.length) change(next);
    },
    /** Takes the number over into another country. */
    pick: ({ iso2, dialCode }: PhoneCountry) => {
      const code = `+${country?.dialCode}`;
      const own = number.startsWith(code) ? number.slice(code.length) : number.replace(/^\+.*/, '');
      setPicked(iso2);
      change(read(`+${dialCode}${own}`));
    },
    /** Nothing more is typed for now. */
    finish: () => phone.draft !== undefined && change(read(phone.draft)),
  };
}

const find = (countries: PhoneCountry[], iso2?: string) => countries.find((country) => country.iso2 === iso2);

/** Those that the server and the screen allow. */
function useCountries(onlyCountries?: string[]) {
  const excluded = useSelector(getInitDataPhoneIsoExcludeSelector);
  const without = new Set(excluded?.map((iso2) => iso2.toLowerCase()));
  const only = onlyCountries && new Set(onlyCountries.map((iso2) => iso2.toLowerCase()));
  return CountryList.filter(({ iso2 }) => !without.has(iso2) && (!only || only.has(iso2)));
}

/** Whether the text was changed before its end. */
const isWithin = (text: string, typed: string) =>
  typed.startsWith('+') && !typed.startsWith(text) && !text.startsWith(typed) && typed.at(-1) === text.at(-1);
