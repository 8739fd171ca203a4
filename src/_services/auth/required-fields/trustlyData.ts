/*
 * Converts between the player's record, the values of the bank form and the request.
 * `getTrustlyStartValues` joins the birthday into one string, and `createTrustlyData` splits it
 * again, so both must keep the order day, month, year.
 */
import type { LoggedUser } from '@/_services/user/types';
import { G } from '@/core/global/G';
import { pickFields } from '../registration/formData';
import { isFillRequiredField } from './missingFields';

type Fields = Record<string, unknown>;

/** The form has no inputs for these fields if the player's record contains them. It then sends the recorded values. */
const FIELDS_FROM_RECORD = [
  'email',
  't_nick',
  'address_city',
  'address_country',
  'address_street',
  'address_zip',
  'first_name',
  'last_name',
  'occupation',
] as const;

const REQUEST_KEYS = [
  'email',
  't_nick',
  'address_city',
  'address_country',
  'address_street',
  'address_country_iso',
  'address_zip',
  'first_name',
  'last_name',
  'phone',
  'currency',
  'occupation',
  'day',
  'month',
  'year',
  'password',
  'subscribed',
  'terms_accepted',
];

export function getTrustlyStartValues(player: LoggedUser, defaultCurrency?: string): Fields {
  // Only fields that are both asked for and recorded count, so an empty record value adds no key.
  const requiredNames = FIELDS_FROM_RECORD.filter((name) => isFillRequiredField(player, name) && player[name]);
  const { phone, currency, day, month, year } = player;
  return {
    ...Object.fromEntries(requiredNames.map((name) => [name, player[name]])),
    ...(phone && { phone }),
    ...(isFillRequiredField(player, 'dateOfBirth') && { day_of_birth: [day, month, year].join('/') }),
    ...(isFillRequiredField(player, 'currency') && { currency: currency || defaultCurrency }),
  };
}

export function createTrustlyData({ day_of_birth: birthday, terms, ...values }: Fields) {
  // `5/4/1990` gives `5`, `4` and `1990`. Missing parts were joined as empty text, so `//` gives
  // three times `undefined`.
  const [day, month, year] = typeof birthday === 'string' ? birthday.split('/').map((part) => part || undefined) : [];
  // The form holds the country's name, from which the code is looked up. An unknown name leaves
  // the code `undefined`.
  const country = G.COUNTRIES_DATA.find(({ name }) => name === values.address_country);
  const data = { ...values, day, month, year, address_country_iso: country?.code, terms_accepted: terms };
  return pickFields(data, REQUEST_KEYS);
}
